import type { Failure } from '@/core/api/answer';
import { reasonOf } from '@/core/api/reasonOf';
import type { Overtaken } from './forPatient';
import { showOutsideCall } from './showOutsideCall';

/** Shows the patient why a tap has had no effect: the platform's reason, or that the connection failed. */
export function tellFailure(answer: Failure | Overtaken) {
  if (answer.kind === 'overtaken') return;
  showOutsideCall({ title: reasonOf(answer) });
}
