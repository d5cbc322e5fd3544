import type { Failure } from '@/core/api/answer';
import { reasonOf } from '@/core/api/reasonOf';
import type { Overtaken } from './forPatient';
import { showOutsideCall } from './showOutsideCall';

/** Tells the patient why nothing came of her tap: the platform's reason, or else the connection. */
export function tellFailure(answer: Failure | Overtaken) {
  if (answer.kind === 'overtaken') return;
  showOutsideCall({ title: reasonOf(answer) });
}
