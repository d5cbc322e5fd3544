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

/**
 * The item of the menu that leads to exam results: "connect" or "exams". Undefined while the status is loading, and
 * if the clinic does not offer it.
 */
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
    isEnabled: isInFront && isOffered && !isAuthorized,
    async request(_, before) {
      const answer = await forPatient(readLabStatus);
      if (answer.kind === 'accepted' && answer.object) return answer.object.status ?? '';
      // No message is needed if the menu can show the status that was known before.
      if (answer.kind === 'overtaken' || before !== undefined || !navigation.isFocused()) return;
      // The menu shows no other button that could repeat the request.
      offerRetry(labs.reload, { title: t('auth:profile.error'), message: reasonOf(answer) });
    },
  });

  if (!isOffered) return undefined;
  if (isAuthorized) return 'exams';
  if (labs.step !== 'loaded') return undefined;
  return labs.value === 'EMPTY' ? 'connect' : 'exams';
}
