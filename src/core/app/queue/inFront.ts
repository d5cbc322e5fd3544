import { useSyncExternalStore } from 'react';
import { navigationRef } from '@/core/navigation';

const watchRoutes = (onChange: () => void) => navigationRef.addListener('state', onChange);

/** The attendance that the scheduled waiting room in front was opened with. */
export function attendanceInRoom(): string | undefined {
  const route = navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;
  if (route?.name !== 'WaitingRoomScheduled') return undefined;
  const { idAttendance } = (route.params ?? {}) as { idAttendance?: unknown };
  return idAttendance === undefined ? undefined : String(idAttendance);
}

export const useAttendanceInRoom = () => useSyncExternalStore(watchRoutes, attendanceInRoom);

/** The incoming-call screen lies below all others and rings for this very call. */
const isCallRinging = () =>
  navigationRef.isReady() && navigationRef.getRootState()?.routes[1]?.name === 'CallManager';

export const useIsCallRinging = () => useSyncExternalStore(watchRoutes, isCallRinging);
