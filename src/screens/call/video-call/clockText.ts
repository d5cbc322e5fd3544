const twoDigits = (value: number) => String(value).padStart(2, '0');

/** "05:09", and from the first hour on "01:05:09". */
export function clockText(seconds: number) {
  const parts = [Math.floor(seconds / 60) % 60, seconds % 60];
  const hours = Math.floor(seconds / 3600);
  return (hours > 0 ? [hours, ...parts] : parts).map(twoDigits).join(':');
}
