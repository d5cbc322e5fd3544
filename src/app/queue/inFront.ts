import { useState, useSyncExternalStore } from 'react';
import { callRoute, isCalled, isCallRinging, navigationRef, watchRoutes } from '@/core/navigation';
import { callKeyOf } from '@/flows/admission/callKey';
import type { CallRouteParams } from '@/flows/admission/types';

/** The attendance that the scheduled waiting room in front was opened with. */
export function attendanceInRoom(): string | undefined {
  const route = navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;
  if (route?.name !== 'WaitingRoomScheduled') return undefined;
  const { idAttendance } = (route.params ?? {}) as { idAttendance?: unknown };
  return idAttendance === undefined ? undefined : String(idAttendance);
}

export const useAttendanceInRoom = () => useSyncExternalStore(watchRoutes, attendanceInRoom);

export const useIsCallRinging = () => useSyncExternalStore(watchRoutes, isCallRinging);

export const useIsCalled = () => useSyncExternalStore(watchRoutes, isCalled);

function openCall(): string | undefined {
  const route = callRoute();
  if (!route) return undefined;
  const { idAtendimento, id_chamada } = (route.params ?? {}) as CallRouteParams;
  return callKeyOf({ idAtendimento, tokenChamada: id_chamada });
}

/** The call that she is in or has just left, for as long as the platform still says that it has only begun. */
export function useLatestCall(begun: string[]): string | undefined {
  const current = useSyncExternalStore(watchRoutes, openCall);
  const [latest, setLatest] = useState<string>();
  const next = current ?? (latest && begun.includes(latest) ? latest : undefined);
  if (next !== latest) setLatest(next);
  return next;
}

/** Every call that she has been in since the app started. */
export function useVisitedCalls(): string[] {
  const current = useSyncExternalStore(watchRoutes, openCall);
  const [visited, setVisited] = useState<string[]>([]);
  if (current && !visited.includes(current)) setVisited([...visited, current]);
  return visited;
}
