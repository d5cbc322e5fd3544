/** How long (ms) a success message is shown before the next screen opens. */
export const readingTime = 3000;
