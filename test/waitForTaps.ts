import { act } from '@testing-library/react-native';

/**
 * Waits until a new card accepts taps. At first it ignores them, because they may be meant for the screen below.
 * Needs fake timers.
 */
export const waitForTaps = () => act(() => jest.advanceTimersByTimeAsync(500));
