import { activateDependent } from '@/core/api/activation';
import { changeDependent, type Dependent } from './activation';

/** Activates a dependant. Returns whether the dependant is active now. */
export async function activate(dependent: Dependent): Promise<boolean> {
  const answer = await activateDependent(dependent.token, dependent.mayBeActive);
  if (answer.kind !== 'refused') changeDependent(dependent, { mayBeActive: true });
  return answer.kind === 'accepted';
}
