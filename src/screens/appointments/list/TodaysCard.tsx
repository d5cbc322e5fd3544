import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { confirmPresence } from '@/core/api/appointments';
import type { Appointment } from '@/core/api/types';
import { makeStyles } from '@/core/theme';
import { showAlert } from '@/platform/alert';
import { store } from '@/store';
import { appointmentsRequest } from '@/store/slices/appointments';
import { selectClinicToken } from '@/store/slices/chosenClinic';
import { ProfessionalLine, TimeLines } from '../AppointmentHead';
import { CancelAppointment } from '../CancelAppointment';

const texts = 'myAppointments:tabs.tab.buttons';

/** An appointment of today: will she come? */
export function TodaysCard({ appointment }: { appointment: Appointment }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const navigation = useNavigation();
  const [isConfirming, setIsConfirming] = useState(false);
  const { idAtendimento = '', nomeProfissional, urlFoto, especialidade, tipoProfissional } = appointment;

  async function confirm() {
    setIsConfirming(true);
    const token = selectClinicToken(store.getState());
    const answer = await confirmPresence(idAtendimento, token);
    setIsConfirming(false);
    if (token !== selectClinicToken(store.getState())) return;
    if (answer.kind === 'accepted') return store.dispatch(appointmentsRequest());
    const reason = answer.kind === 'refused' ? answer.msg : undefined;
    showAlert({ title: reason || t('auth:login.connectionProblem') });
  }

  return (
    <View style={styles.card}>
      <ProfessionalLine
        photo={urlFoto}
        name={nomeProfissional}
        specialty={especialidade || tipoProfissional?.descricao}
      />
      <TimeLines at={appointment.dataAtendimentoFmt} />
      {appointment.flagConsultaConfirmada ? (
        <Button
          title={t(`${texts}.scheduleDetails`)}
          onPress={() =>
            navigation.navigate('MyAppointments', {
              screen: 'Details',
              params: { appointment, type: 'scheduled' },
            })
          }
          fullWidth
        />
      ) : (
        <Button title={t(`${texts}.confirmAppointment`)} onPress={confirm} busy={isConfirming} fullWidth />
      )}
      <View style={styles.cancel}>
        <CancelAppointment appointment={appointment} />
      </View>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  card: {
    gap: 16,
    padding: 16,
    borderWidth: 1,
    borderColor: colors.primary[200],
    borderRadius: 8,
    backgroundColor: colors.primary[100],
  },
  cancel: { alignSelf: 'center', marginVertical: -16 },
}));
