import { digitsOf } from '@/core/format/digitsOf';

export type Contacts = { phone: string; email: string };

/** The e-mail check is deliberately loose: it only looks for one "@". */
export const isValidContact: Record<keyof Contacts, (text: string) => boolean> = {
  phone: (text) => digitsOf(text).length === 11 && !/[a-z]/i.test(text),
  email: (text) => text.split('@').length === 2,
};
