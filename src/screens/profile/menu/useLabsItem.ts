import { useIsFocused, useNavigation } from '@react-navigation/native';
import { readLabStatus } from '@/core/api/labs';
import { reasonOf } from '@/core/api/reasonOf';
import { ThemeAssets } from '@/core/brand';
import { t } from '@/core/i18n';
import { offerRetry } from '@/flows/gate/offerRetry';
import { forPatient } from '@/flows/loading/forPatient';
import { type PatientAnswer, usePatientAnswer } from '@/flows/loading/usePatientAnswer';
import { useAppSelector } from '@/store';
import { selectClinicData } from '@/store/slices/clinicConfig';
import { selectUserDetails } from '@/store/slices/userDetails';

/** What the menu offers for results from laboratories; undefined until it is known, and where a clinic has none. */
export function useLabsItem(): 'connect' | 'exams' | undefined {
  const navigation = useNavigation();
  const isInFront = useIsFocused();
  const isOffered = useAppSelector(
    (state) =>
      ThemeAssets.appType !== 'orquilo' &&
      Boolean(selectClinicData(state)?.flagHabilitarPacienteConectarComLaboratoriosLirta),
  );
  const isAuthorized = useAppSelector((state) =>
    Boolean(selectUserDetails(state).flagAutorizacaoDadosLaboratoriais),
  );
  const labs: PatientAnswer<string> = usePatientAnswer<string>({
    name: 'labStatus',
    isAsked: isInFront && isOffered && !isAuthorized,
    async ask(_, before) {
      const answer = await forPatient(readLabStatus);
      if (answer.kind === 'accepted' && answer.object) return answer.object.status ?? '';
      // What was known before still stands in the menu.
      if (answer.kind === 'overtaken' || before !== undefined || !navigation.isFocused()) return;
      // Nothing else in the menu would ask again.
      offerRetry(labs.ask, { title: t('auth:profile.error'), message: reasonOf(answer) });
    },
  });

  if (!isOffered) return undefined;
  if (isAuthorized) return 'exams';
  if (labs.step !== 'here') return undefined;
  return labs.value === 'EMPTY' ? 'connect' : 'exams';
}
