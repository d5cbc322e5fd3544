import { useHasBeenTrue, useValueAtOpening } from 'kairu-app-components/shared';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import {
  AppointmentCancelled,
  AppointmentMoved,
  CancelledByProfessional,
} from '@/assets/drawings/appointments';
import { freeConsultation } from '@/core/codes/payments';
import { goHome, tabNames } from '@/core/navigation';
import { bookFromHome } from '@/flows/booking/bookFromHome';
import { store } from '@/store';
import { selectServiceOf } from '@/store/slices/clinicConfig';
import { resetTriage } from '@/store/slices/triage';
import { Button } from '../button/Button';
import { Link } from '../link/Link';
import { ClinicNotice } from './ClinicNotice';
import { noticeOf } from './noticeOf';

type Props = {
  isVisible: boolean;
  /** Says who has cancelled: the professional, or the platform because the patient was late. */
  status?: string;
  /** Set if the notice is about several appointments. It appears on the home screen, where the patient then stays. */
  canceledQuery?: boolean;
  /** Set for a booked appointment, not for a place in the queue. */
  scheduled?: boolean;
  paymentMethod?: string;
  aditionalData: { professionalTypeId?: string };
  /** Opens the rating of the attendance. */
  goToRate?: () => void;
  /** Called when the patient has read the notice. The platform must not send it again. */
  deleteData?: () => void;
};

/**
 * Says that the professional or the platform has cancelled a consultation. Stays open until the patient has answered.
 */
export function AppointmentWasCanceled({ isVisible, ...rest }: Props) {
  const [isAnswered, setIsAnswered] = useState(false);
  if (isAnswered && !isVisible) setIsAnswered(false);
  const isShown = isVisible && !isAnswered;
  if (!useHasBeenTrue(isShown)) return null;
  return <CancelledNotice {...rest} isVisible={isShown} onAnswered={() => setIsAnswered(true)} />;
}

const drawings = {
  late: <AppointmentMoved height={160} />,
  professional: <CancelledByProfessional height={160} />,
  other: <AppointmentCancelled height={160} />,
};

const buttons = {
  book: 'components:modalReschedule.wantSchedule',
  rate: 'home:immediateAttendance.appointmentWasCanceled.okUnderstand',
  understood: 'home:immediateAttendance.appointmentWasCanceled.okUnderstand',
} as const;

const links = {
  home: 'components:modalReschedule.goBackStart',
  appointments: 'components:modalReschedule.cancellationMessages.goToScheduleAppointments',
} as const;

function CancelledNotice({
  isVisible,
  status,
  canceledQuery = false,
  scheduled = false,
  paymentMethod,
  aditionalData: { professionalTypeId },
  goToRate,
  deleteData,
  onAnswered,
}: Props & { onAnswered: () => void }) {
  const { t } = useTranslation();
  const notice = useValueAtOpening(isVisible, () =>
    noticeOf({
      status,
      isAboutSeveral: canceledQuery,
      scheduled,
      isFree: paymentMethod === freeConsultation,
      isBookingOffered: Boolean(selectServiceOf(store.getState(), professionalTypeId)?.atendimentoAgendado),
      canRate: goToRate !== undefined,
    }),
  );

  const closeThen = (next?: () => void) => () => {
    deleteData?.();
    onAnswered();
    next?.();
  };
  const toAppointments = () => goHome(tabNames.appointments());
  const actions = {
    book: () => bookFromHome({ professionalTypeId }),
    rate: goToRate,
    understood: () => {
      store.dispatch(resetTriage());
      if (goToRate) goToRate();
      else if (!canceledQuery) goHome();
    },
  };

  return (
    <ClinicNotice
      isVisible={isVisible}
      title={t(notice.title)}
      drawing={drawings[notice.drawing]}
      texts={notice.texts.map((text) => t(text))}
      onClose={closeThen(notice.button === 'book' ? toAppointments : actions[notice.button])}
      footer={
        <>
          <Button title={t(buttons[notice.button])} onPress={closeThen(actions[notice.button])} fullWidth />
          {notice.link && (
            <Link
              label={t(links[notice.link])}
              onPress={closeThen(notice.link === 'home' ? () => goHome() : toAppointments)}
            />
          )}
        </>
      }
    />
  );
}
