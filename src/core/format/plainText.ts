/** Accents, including those that were typed without a letter. */
const marks = /[\u0300-\u036f^`\u00a8\u00af\u00b4\u00b7\u00b8]/g;

/** Removes capitals and accents for searches, because people type without them. */
export const plainText = (text: string) => text.toLowerCase().normalize('NFD').replace(marks, '');
