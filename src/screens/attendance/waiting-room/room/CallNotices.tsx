import { TokenModal } from '@/components/token-modal/TokenModal';
import { CancelledByClinicNotice } from '../../end/CancelledByClinicNotice';
import { ReadySheet } from './ReadySheet';
import type { RoomNotice } from './roomNotice';
import type { useRoom } from './useRoom';

type Props = { shown?: RoomNotice; room: ReturnType<typeof useRoom>; isScheduled: boolean };

/** The notices about the call in both waiting rooms: it is ready, it needs a token, or it was cancelled. */
export const CallNotices = ({ shown, room, isScheduled }: Props) => {
  const { queue, status, call, rate, admission } = room;
  return (
    <>
      <CancelledByClinicNotice
        isVisible={shown === 'cancelledByClinic'}
        queue={queue}
        status={status}
        isScheduled={isScheduled}
        onRate={rate}
      />
      <ReadySheet
        isVisible={shown === 'ready'}
        call={call}
        status={status}
        step={admission.step}
        onAccept={admission.accept}
      />
      <TokenModal
        showModal={shown === 'token'}
        // For an appointment, the platform checks the admission again after the token.
        startCall={isScheduled ? admission.accept : admission.enter}
        onClose={admission.returnToNotice}
        {...call}
      />
    </>
  );
};
