import { useHasBeenTrue } from 'kairu-app-components/shared';
import { useTranslation } from 'react-i18next';
import { AppointmentMoved } from '@/assets/drawings/appointments';
import { goHome, tabNames } from '@/core/navigation';
import { Button } from '../button/Button';
import { ClinicNotice } from './ClinicNotice';

type Props = {
  isVisible: boolean;
  /** Set if appointments were cancelled as well, not only moved. */
  canceledAndRescheduled: boolean;
  /** Called when the patient has read the notice. The platform must not send it again. */
  deleteData: () => void;
};

const messages = 'components:modalReschedule.cancellationMessages';

/** Says that the clinic has moved appointments, with a button that opens the list of appointments. */
export function CanceledRescheduledModal(props: Props) {
  return useHasBeenTrue(props.isVisible) ? <RescheduledNotice {...props} /> : null;
}

function RescheduledNotice({ isVisible, canceledAndRescheduled, deleteData }: Props) {
  const { t } = useTranslation();
  const [title, text] = canceledAndRescheduled
    ? (['canceledRescheduledAppointments', 'canceledRescheduledPrimaryMsg'] as const)
    : (['rescheduleManyAppointments', 'reschedulePrimaryMsg'] as const);
  return (
    <ClinicNotice
      isVisible={isVisible}
      title={t(`${messages}.${title}`)}
      drawing={<AppointmentMoved height={160} />}
      texts={[t(`${messages}.${text}`), t(`${messages}.rescheduleSecondaryMsg`)]}
      onClose={deleteData}
      footer={
        <Button
          title={t(`${messages}.goToScheduleAppointments`)}
          onPress={() => {
            deleteData();
            goHome(tabNames.appointments());
          }}
          fullWidth
        />
      }
    />
  );
}
