import type { ScreenNavigation } from '@/core/navigation';
import { areOthersLeft, type Dependent } from './activation';

/**
 * Returns to the list of dependants after one of them was activated, and opens the terms above it after the last one.
 * So the way back from the terms leads to the list, not to questions that would change an active account.
 */
export function leaveDependent(
  dependent: Dependent,
  navigation: Pick<ScreenNavigation<'SelectDependents'>, 'navigate'>,
) {
  navigation.navigate('SelectDependents');
  if (!areOthersLeft(dependent)) navigation.navigate('TermsConfirmation');
}
