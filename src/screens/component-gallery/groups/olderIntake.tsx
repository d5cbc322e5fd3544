/*
 * Offers one button that loads the older intake by its path; where the platform has no `location`,
 * the optional chaining turns the press into nothing.
 */
import { Button } from '@/components/button/Button';
import type { Group } from '../types';

export const olderIntake: Group = {
  name: 'Older intake',
  about: 'Symptoms, medicines and files before the queue. After the sign-in it opens by itself.',
  examples: [
    {
      state: 'for a doctor',
      sample: <Button title="Open" onPress={() => globalThis.location?.assign('/components/older-intake')} />,
    },
  ],
};
