import type { CardFormData } from '@/core/api/cards';
import { digitsOf } from '@/core/format/digitsOf';

export type CardField = Exclude<keyof CardFormData, 'defaultCard'>;

/** The id of the entry for a new card in a list of cards. */
export const newCardId = -5;

/** For example "4242". */
export const lastDigits = (cardNumber: string) => digitsOf(cardNumber).slice(-4);

const isValid: Record<CardField, (text: string, now: Date) => boolean> = {
  cardNumber: (text) => digitsOf(text).length >= 15,
  cardName: () => true,
  cardExpiration(text, now) {
    const [, month = 0, year = 0] = text.match(/^(\d\d)\/(\d\d)$/)?.map(Number) ?? [];
    if (month < 1 || month > 12) return false;
    // A card is valid until the last day of its month.
    return (2000 + year) * 12 + month >= now.getFullYear() * 12 + now.getMonth() + 1;
  },
  cardCVV: (text) => text.length >= 3,
};

/** The error in one field of a new card. */
export function cardMistake(
  field: CardField,
  text: string,
  now = new Date(),
): 'missing' | 'invalid' | undefined {
  if (text.trim() === '') return 'missing';
  return isValid[field](text, now) ? undefined : 'invalid';
}
