import { reasonOf } from '@/core/api/reasonOf';
import { showOutsideCall } from './showOutsideCall';

/** Shows the patient why a tap has had no effect: the platform's reason, or that the connection failed. */
export function tellFailure(answer: Parameters<typeof reasonOf>[0]) {
  if (answer.kind === 'overtaken') return;
  showOutsideCall({ title: reasonOf(answer) });
}
