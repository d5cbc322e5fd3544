/*
 * Holds the looks of a woman and a man for each profession as plain data, which other modules
 * spread into `Person`. The table is also the source of the `Profession` type. It uses `satisfies`
 * because that checks every entry but keeps the exact keys; an annotation with `Record<string,
 * ...>` would widen `Profession` to any string.
 */
import type { PersonProps } from '@/assets/kit/Person';

/**
 * The table below needs a person for each of these values, so a further value would require one
 * more person in every profession.
 */
export type Sex = 'woman' | 'man';

/**
 * The two people who represent each profession. They look the same on every screen, from the home screen to the call.
 */
export const people = {
  doctor: {
    woman: { skin: 'brown', hair: 'curly', wears: 'coat', hasStethoscope: true },
    man: { skin: 'tan', hair: 'short', wears: 'coat', hasStethoscope: true },
  },
  nurse: {
    woman: { skin: 'tan', hair: 'bun', hairColour: 'brown', wears: 'scrubs' },
    man: { skin: 'deep', hair: 'cropped', wears: 'scrubs' },
  },
  psychologist: {
    woman: { skin: 'light', hair: 'bob', hairColour: 'brown', wears: 'jumper' },
    man: { skin: 'brown', hair: 'short', wears: 'jumper', hasBeard: true },
  },
  partnerPsychologist: {
    woman: { skin: 'deep', hair: 'long', wears: 'shirt' },
    man: { skin: 'light', hair: 'parted', hairColour: 'chestnut', wears: 'shirt' },
  },
  psychiatrist: {
    woman: { skin: 'tan', hair: 'bob', hairColour: 'grey', wears: 'coat', hasGlasses: true },
    man: { skin: 'light', hair: 'parted', hairColour: 'grey', wears: 'coat', hasGlasses: true },
  },
  nutritionist: {
    woman: { skin: 'light', hair: 'long', hairColour: 'chestnut', wears: 'coat' },
    man: { skin: 'brown', hair: 'cropped', wears: 'coat' },
  },
  dentist: {
    woman: { skin: 'light', hair: 'bun', hairColour: 'chestnut', wears: 'scrubs' },
    man: { skin: 'tan', hair: 'short', wears: 'scrubs', hasBeard: true },
  },
  physiotherapist: {
    woman: { skin: 'brown', hair: 'long', wears: 'scrubs' },
    man: { skin: 'deep', hair: 'cropped', wears: 'scrubs' },
  },
  speechTherapist: {
    woman: { skin: 'tan', hair: 'bob', wears: 'shirt' },
    man: { skin: 'light', hair: 'short', hairColour: 'brown', wears: 'shirt', hasGlasses: true },
  },
  socialWorker: {
    woman: { skin: 'brown', hair: 'bun', wears: 'jumper', hasGlasses: true },
    man: { skin: 'tan', hair: 'parted', wears: 'jumper', hasBeard: true },
  },
  healthCoach: {
    woman: { skin: 'deep', hair: 'curly', wears: 'jumper' },
    man: { skin: 'light', hair: 'short', hairColour: 'chestnut', wears: 'jumper' },
  },
} satisfies Record<string, Record<Sex, PersonProps>>;

/**
 * A new key in `people` extends this type by itself. The portraits built from the keys of `people`
 * then include it without a change, while `surroundings` in Professional.tsx needs an entry by
 * hand.
 */
export type Profession = keyof typeof people;
