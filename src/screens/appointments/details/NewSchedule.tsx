import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Button } from '@/components/button/Button';
import { readProfessional } from '@/core/api/professionals';
import type { AppointmentDetails } from '@/core/api/types';
import { useScreen } from '@/core/navigation';
import { showAlert } from '@/platform/alert';
import { store } from '@/store';
import { selectClinicToken } from '@/store/slices/chosenClinic';
import { selectClinicData } from '@/store/slices/clinicConfig';
import {
  storeAttendanceData,
  storeProfessionalData,
  storeProfessionalDetails,
} from '@/store/slices/scheduled';

/** Another appointment with the same professional. */
export function NewSchedule({ item }: { item: AppointmentDetails }) {
  const { t } = useTranslation();
  const { navigation } = useScreen<'Details'>();
  const [isOpening, setIsOpening] = useState(false);

  async function book() {
    setIsOpening(true);
    const token = selectClinicToken(store.getState());
    const answer = await readProfessional(item.idProfissional ?? '', token);
    setIsOpening(false);
    if (!navigation.isFocused() || token !== selectClinicToken(store.getState())) return;
    if (answer.kind !== 'accepted') {
      const reason = answer.kind === 'refused' ? answer.msg : undefined;
      return showAlert({ title: reason || t('auth:login.connectionProblem') });
    }
    store.dispatch(storeProfessionalData(professionalOf(item)));
    store.dispatch(storeProfessionalDetails({}));
    store.dispatch(
      storeAttendanceData({
        hasPreference: true,
        agendamentoAtribuido: Boolean(selectClinicData(store.getState())?.flagHabilitarAgendamentoOperadora),
        professionalTypeId: item.tipoProfissional?.id,
        professionalTypeLabel: item.tipoProfissional?.descricao,
      }),
    );
    navigation.navigate('Home', { screen: 'Schedule' });
  }

  return <Button title={t('components:newSchedule.newSchedule')} onPress={book} busy={isOpening} fullWidth />;
}

const professionalOf = (item: AppointmentDetails) => ({
  id: item.idProfissional,
  nome: item.nomeProfissional,
  urlFoto: item.fotoProfissional,
  idEspecialidade: item.idEspecialidadeProfissional,
  especialidade: item.especialidadeProfissional,
  tipoConselho: item.tipoProfissional?.tipoConselho,
});
