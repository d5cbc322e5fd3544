/*
 * Asks the platform two things about the patient in use: whether a consultation was finished
 * before, and how far they are with their care team. Both hooks hand a request function to
 * `usePatientAnswer`, which passes in the token and the previous answer. A request that brings no
 * result gives back that earlier answer, so a failed reload doesn't undo what was known.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { resultOf } from '@/core/api/answer';
import { readHasFinishedAttendance } from '@/core/api/appointments';
import { readCareTeam, readSurveyAnswered } from '@/core/api/primaryCare';
import { hasSentSurvey } from '@/flows/care-team/sentSurvey';
import { usePatientAnswer } from '@/flows/loading/usePatientAnswer';
import { useAppDispatch, useAppSelector } from '@/store';
import { resetAps } from '@/store/slices/aps';
import { selectClinicData } from '@/store/slices/clinicConfig';
import { selectHasPrimaryCare } from '@/store/slices/userDetails';

/**
 * Whether the patient has finished a consultation before. Only requested if the clinic's operator books the
 * appointments, because only such clinics treat new patients differently.
 */
export function useHasFinishedAttendance() {
  const isByOperator = useAppSelector((state) =>
    Boolean(selectClinicData(state)?.flagHabilitarAgendamentoOperadora),
  );
  // The value stays undefined until there is an answer, which `homeView` shows as loading for
  // clinics with operator booking. A first request without a result yields false, so the patient
  // then counts as new.
  const answer = usePatientAnswer<boolean>({
    name: 'hasFinishedAttendance',
    isEnabled: isByOperator,
    async request(token, before = false) {
      const result = resultOf(await readHasFinishedAttendance(token));
      return result === undefined ? before : Boolean(result);
    },
  });
  return answer.value;
}

export type CareTeamState = { answeredSurvey: boolean; hasApsTeam: boolean };

const noTeam: CareTeamState = { answeredSurvey: false, hasApsTeam: false };

/** The state of the patient's care team, or 'none' for patients without primary care. */
export function useCareTeam(): CareTeamState | 'none' | 'loading' {
  const dispatch = useAppDispatch();
  const isInFront = useIsFocused();
  const hasPrimaryCare = useAppSelector(selectHasPrimaryCare);

  // Patients without primary care get no request below, so this clears what the store may still
  // hold in that slice.
  useEffect(() => {
    if (isInFront && !hasPrimaryCare) dispatch(resetAps());
  }, [isInFront, hasPrimaryCare, dispatch]);

  const team = usePatientAnswer({
    name: 'careTeam',
    isEnabled: isInFront && hasPrimaryCare,
    request: readCareTeamState,
  });
  return hasPrimaryCare ? (team.value ?? 'loading') : 'none';
}

async function readCareTeamState(token: string, before = noTeam): Promise<CareTeamState> {
  // A survey known to be sent skips the first request. A survey that isn't answered skips the
  // second one, as there is no team to ask for.
  const survey = hasSentSurvey() || resultOf(await readSurveyAnswered(token));
  if (survey === undefined) return before;
  if (!survey) return noTeam;
  const team = resultOf(await readCareTeam(token));
  // Only undefined means no result. With `before.hasApsTeam` true, undefined keeps true, while
  // null gives false.
  return { answeredSurvey: true, hasApsTeam: team === undefined ? before.hasApsTeam : Boolean(team) };
}
