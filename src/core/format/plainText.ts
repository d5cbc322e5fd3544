/** Accents, those that stand alone too. */
const marks = /[\u0300-\u036f^`\u00a8\u00af\u00b4\u00b7\u00b8]/g;

/** For searches: people type small letters, and no accents. */
export const plainText = (text: string) => text.toLowerCase().normalize('NFD').replace(marks, '');
