/** "Ana-Maria Sant'Anna" for "ANA-MARIA sant'anna". */
export const capitalizeWords = (text: string): string =>
  text.toLowerCase().replace(/(^|[\s'’-])\S/g, (start) => start.toUpperCase());
