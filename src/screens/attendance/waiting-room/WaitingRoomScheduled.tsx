import { type RouteProp, useRoute } from '@react-navigation/native';
import type { HomeRoutes } from '@/core/navigation';
import { useAppSelector } from '@/store';
import { selectScheduledQueue } from '@/store/slices/firebaseScheduleAppointments';
import { Room } from './Room';

export default function WaitingRoomScheduled() {
  const { params } = useRoute<RouteProp<HomeRoutes, 'WaitingRoomScheduled'>>();
  const list = useAppSelector(selectScheduledQueue);
  const [, entry] = list?.find(([id]) => id === params?.idAttendance) ?? [];
  return <Room entry={entry} isSchedule />;
}
