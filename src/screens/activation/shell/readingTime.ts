/** While she reads what has been done. */
export const readingTime = 3000;
