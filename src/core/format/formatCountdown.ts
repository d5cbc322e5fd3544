const twoDigits = (number: number) => String(number).padStart(2, '0');

/** 76 seconds are "01:16". */
export const formatCountdown = (seconds: number) =>
  `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}`;
