import { immediateEntryOf } from '@/flows/queue/queueEntry';
import { useAppSelector } from '@/store';
import { selectImmediateQueue } from '@/store/slices/firebaseImediateAppointments';
import { Room } from './Room';

export default function WaitingRoom() {
  const list = useAppSelector(selectImmediateQueue);
  return <Room entry={list ? immediateEntryOf(list) : undefined} isSchedule={false} />;
}
