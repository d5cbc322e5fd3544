import { useIsFocused, useNavigation } from '@react-navigation/native';
import { readLabStatus } from '@/core/api/labs';
import { reasonOf } from '@/core/api/reasonOf';
import { ThemeAssets } from '@/core/brand';
import { t } from '@/core/i18n';
import { forPatient } from '@/flows/loading/forPatient';
import { usePatientAnswer } from '@/flows/loading/usePatientAnswer';
import { showAlert } from '@/platform/alert';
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
  const { value: status } = usePatientAnswer({
    name: 'labStatus',
    isAsked: isInFront && isOffered && !isAuthorized,
    async ask(_, before) {
      const answer = await forPatient(readLabStatus);
      if (answer.kind === 'accepted' && answer.object) return answer.object.status ?? '';
      // What was known before still stands in the menu.
      if (answer.kind === 'overtaken' || before !== undefined || !navigation.isFocused()) return;
      showAlert({ title: t('auth:profile.error'), message: reasonOf(answer) });
    },
  });

  if (!isOffered) return undefined;
  if (isAuthorized) return 'exams';
  return status === undefined ? undefined : status === 'EMPTY' ? 'connect' : 'exams';
}
