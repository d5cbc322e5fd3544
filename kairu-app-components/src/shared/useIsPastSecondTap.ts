import { useIsLate } from './useIsLate';

const secondTapMs = 500;

/** False for the first half second, in which the second tap of a double tap would press what has just appeared. */
export const useIsPastSecondTap = (isVisible = true) => useIsLate(isVisible, secondTapMs);
