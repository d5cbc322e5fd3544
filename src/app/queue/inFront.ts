import { useState, useSyncExternalStore } from 'react';
import { callRoute, isCallRinging, navigationRef, watchRoutes } from '@/core/navigation';
import { callKeyOf } from '@/flows/admission/callKey';
import type { CallRouteParams } from '@/flows/admission/types';

/**
 * The attendance whose waiting room is the current screen. Undefined on other screens and for the immediate queue.
 */
export function attendanceInRoom(): string | undefined {
  const route = navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;
  if (route?.name !== 'WaitingRoomScheduled') return undefined;
  const { idAttendance } = (route.params ?? {}) as { idAttendance?: unknown };
  return idAttendance === undefined ? undefined : String(idAttendance);
}

export const useAttendanceInRoom = () => useSyncExternalStore(watchRoutes, attendanceInRoom);

export const useIsCallRinging = () => useSyncExternalStore(watchRoutes, isCallRinging);

function openCall(): string | undefined {
  const route = callRoute();
  if (!route) return undefined;
  const { idAtendimento, id_chamada } = (route.params ?? {}) as CallRouteParams;
  return callKeyOf({ idAtendimento, tokenChamada: id_chamada });
}

/**
 * The call that the patient is in or has just left, as long as the platform still reports that it has only started.
 */
export function useLatestCall(begun: string[]): string | undefined {
  const current = useSyncExternalStore(watchRoutes, openCall);
  const [latest, setLatest] = useState<string>();
  const next = current ?? (latest && begun.includes(latest) ? latest : undefined);
  if (next !== latest) setLatest(next);
  return next;
}

/** All calls that the patient has been in since the app started. */
export function useVisitedCalls(): string[] {
  const current = useSyncExternalStore(watchRoutes, openCall);
  const [visited, setVisited] = useState<string[]>([]);
  if (current && !visited.includes(current)) setVisited([...visited, current]);
  return visited;
}
