import { isInCall, navigationRef, resetToHome, resetToTarget } from '@/core/navigation';
import { keepPatient } from '@/flows/gate/sessionGate';
import { attendanceInRoom } from './inFront';
import type { Move } from './queuePlan';

/** Time for the rating to take the room's place. */
const farewellTime = 1000;

/** Leads the patient at once. After the delay of `navigate` she might have moved on by herself. */
export function makeMove(move: Move) {
  if (isInCall()) return;
  // Another profile that she has just picked would take her place in the queue.
  if (move.kind !== 'leaveWaitingRoom') keepPatient();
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
      }, farewellTime);
  }
}
