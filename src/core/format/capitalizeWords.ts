/** "Maria Souza" for "MARIA souza". */
export const capitalizeWords = (text: string): string =>
  text.toLowerCase().replace(/(^|\s)\S/g, (start) => start.toUpperCase());
