import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { resultOf } from '@/core/api/answer';
import { readHasFinishedAttendance } from '@/core/api/appointments';
import { readCareTeam, readSurveyAnswered } from '@/core/api/primaryCare';
import { useAppDispatch, useAppSelector } from '@/store';
import { resetAps } from '@/store/slices/aps';
import { selectClinicData } from '@/store/slices/clinicConfig';
import { selectUserDetails } from '@/store/slices/userDetails';
import { usePatientAnswer } from './usePatientAnswer';

/** Only clinics whose operator books the appointments treat new patients apart. */
export function useHasFinishedAttendance() {
  const isByOperator = useAppSelector((state) =>
    Boolean(selectClinicData(state)?.flagHabilitarAgendamentoOperadora),
  );
  return usePatientAnswer<boolean>('hasFinishedAttendance', isByOperator, async (token, before = false) => {
    const answer = resultOf(await readHasFinishedAttendance(token));
    return answer === undefined ? before : Boolean(answer);
  });
}

export type CareTeamState = { answeredSurvey: boolean; hasApsTeam: boolean };

const noTeam: CareTeamState = { answeredSurvey: false, hasApsTeam: false };

/** How far the patient has come with her primary-care team, where she has one to expect. */
export function useCareTeam(): CareTeamState | 'none' | 'asking' {
  const dispatch = useAppDispatch();
  const isInFront = useIsFocused();
  const hasPrimaryCare = useAppSelector((state) => Boolean(selectUserDetails(state).flagAps));

  useEffect(() => {
    if (isInFront && !hasPrimaryCare) dispatch(resetAps());
  }, [isInFront, hasPrimaryCare, dispatch]);

  const team = usePatientAnswer('careTeam', isInFront && hasPrimaryCare, readCareTeamState);
  return hasPrimaryCare ? (team ?? 'asking') : 'none';
}

async function readCareTeamState(token: string, before = noTeam): Promise<CareTeamState> {
  const survey = resultOf(await readSurveyAnswered(token));
  if (survey === undefined) return before;
  if (!survey) return noTeam;
  return { answeredSurvey: true, hasApsTeam: Boolean(resultOf(await readCareTeam(token))) };
}
