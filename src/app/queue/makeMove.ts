import { isInCall, navigationRef, resetToHome, resetToTarget } from '@/core/navigation';
import { cancelProfileChange } from '@/flows/gate/sessionGate';
import { attendanceInRoom } from './inFront';
import type { Move } from './queuePlan';

/** Time (ms) for the rating to replace the waiting room. */
const ratingDelay = 1000;

/**
 * Moves the patient at once. The `navigate` of `@/core/navigation` has a delay, in which the patient might open
 * another screen.
 */
export function makeMove(move: Move) {
  if (isInCall()) return;
  // Cancels a change of profile that is under way, because it would cost the patient the place in the queue.
  if (move.kind !== 'leaveWaitingRoom') cancelProfileChange();
  switch (move.kind) {
    case 'openGuide':
      return resetToTarget({ name: 'AppointmentGuide', params: move.params });
    case 'openWaitingRoom':
      if (navigationRef.isReady()) {
        navigationRef.navigate('Home', { screen: 'WaitingRoom', params: move.params });
      }
      return;
    case 'leaveWaitingRoom':
      setTimeout(() => {
        if (attendanceInRoom() === move.attendanceId) resetToHome();
      }, ratingDelay);
  }
}
