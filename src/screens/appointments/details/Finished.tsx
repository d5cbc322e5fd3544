import { KairuRating } from 'kairu-app-components';
import { useTranslation } from 'react-i18next';
import { Card } from '@/components/page/Card';
import { Text } from '@/components/text/Text';
import type { AppointmentDetails } from '@/core/api/types';
import { useScreen } from '@/core/navigation';
import { useAppSelector } from '@/store';
import { selectClinicData } from '@/store/slices/clinicConfig';
import { NewSchedule } from './NewSchedule';
import { ProfessionalGuidance } from './ProfessionalGuidance';

/**
 * For a finished consultation: the professional's advice, the rating, and a button that books another appointment.
 */
export function Finished({ details }: { details: AppointmentDetails }) {
  const { t } = useTranslation();
  const { navigation } = useScreen<'Details'>();
  const canBook = useAppSelector((state) => {
    const clinic = selectClinicData(state);
    return Boolean(clinic?.flagPossuiAlgumServicoHabilitado || clinic?.flagHabilitarAgendamentoOperadora);
  });
  const { id, nomeProfissional, tipoProfissional, avaliacaoMedico } = details;

  const rate = () =>
    navigation.navigate('RateUs', {
      appointmentDetail: {
        idAtendimento: id,
        nomeProfissional,
        professionalTypeLabel: tipoProfissional?.descricao,
      },
    });

  return (
    <>
      <ProfessionalGuidance text={details.parecerDoMedico} />
      {!avaliacaoMedico && (
        <Card
          title={`${t('myAppointments:details.Guidance.Finished.rate')} ${nomeProfissional ?? ''}`}
          onPress={rate}
        >
          <Text quiet>{t('myAppointments:details.Guidance.Finished.pick')}</Text>
          <KairuRating disabled initialValue={0} distance={8} customHeight={28} />
        </Card>
      )}
      {canBook && <NewSchedule item={details} />}
    </>
  );
}
