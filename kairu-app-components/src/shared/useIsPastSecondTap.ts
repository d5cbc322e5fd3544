import { useIsLate } from './useIsLate';

const secondTapMs = 500;

/** The second half of a double tap must not answer what nobody has read yet. */
export const useIsPastSecondTap = (isVisible = true) => useIsLate(isVisible, secondTapMs);
