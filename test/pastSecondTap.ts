import { act } from '@testing-library/react-native';

const wait = (time: number) => new Promise((done) => setTimeout(done, time));

/**
 * A card that has just opened takes no taps yet: they could belong to what was below it. It counts in two steps, and so
 * does this, or a busy machine would let the test go ahead of it.
 */
export const pastSecondTap = () =>
  act(async () => {
    await wait(450);
    await wait(100);
  });
