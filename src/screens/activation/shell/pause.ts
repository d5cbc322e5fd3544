/** While she reads what has been done. */
export const readingTime = 3000;

export const pause = (time: number) => new Promise<void>((resolve) => setTimeout(resolve, time));
