import { digitsOf } from '@/core/format/digitsOf';

/** The platform knows a CPF by its digits alone; anything that may be an address goes out as it was typed. */
export const normalizeIdentifier = (typed: string) => (/[a-z@]/i.test(typed) ? typed : digitsOf(typed));
