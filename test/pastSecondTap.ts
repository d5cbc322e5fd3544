import { act } from '@testing-library/react-native';

/** A card that has just opened takes no taps yet: they could belong to what was below it. */
export const pastSecondTap = () => act(() => new Promise((done) => setTimeout(done, 500)));
