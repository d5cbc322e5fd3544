import { act } from '@testing-library/react-native';

/** A card that has just opened takes no taps yet: they could belong to what was below it. Needs fake timers. */
export const pastSecondTap = () => act(() => jest.advanceTimersByTimeAsync(500));
