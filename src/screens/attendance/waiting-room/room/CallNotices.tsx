import { TokenModal } from '@/components/token-modal/TokenModal';
import { RefusedNotice } from '../../end/RefusedNotice';
import { ReadySheet } from './ReadySheet';
import type { RoomNotice } from './roomNotice';
import type { useRoom } from './useRoom';

type Props = { shown?: RoomNotice; room: ReturnType<typeof useRoom>; isScheduled: boolean };

/** What both rooms have to tell of the call: it is there, it wants a token, or there will be none. */
export const CallNotices = ({ shown, room, isScheduled }: Props) => {
  const { queue, status, call, rate, admission } = room;
  return (
    <>
      <RefusedNotice
        isVisible={shown === 'refused'}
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
        // For an appointment the platform is asked once more.
        startCall={isScheduled ? admission.accept : admission.enter}
        onClose={admission.askAgain}
        {...call}
      />
    </>
  );
};
