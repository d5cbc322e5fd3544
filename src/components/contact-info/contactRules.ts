import { digitsOf } from '@/core/format/digitsOf';

export type Contacts = { phone: string; email: string };

/** Of the address it is only asked that it may be one. */
export const isContact: Record<keyof Contacts, (text: string) => boolean> = {
  phone: (text) => digitsOf(text).length === 11 && !/[a-z]/i.test(text),
  email: (text) => text.split('@').length === 2,
};
