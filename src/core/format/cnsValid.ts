const weightedSum = (digits: string) =>
  [...digits].reduce((sum, digit, index) => sum + Number(digit) * (15 - index), 0);

/** The complete card number for the eleven digits of its owner. */
function cnsOf(owner: string): string {
  const sum = weightedSum(owner);
  const check = (11 - (sum % 11)) % 11;
  // A check digit has no room for 10. These numbers have "001" before the digit, which is computed again.
  return check === 10 ? `${owner}001${11 - ((sum + 2) % 11)}` : `${owner}000${check}`;
}

/** Whether a text is a number of the national health card. Only the check digits are tested. */
export function cnsValid(text: string): boolean {
  const number = text.trim();
  if (!/^\d{15}$/.test(number)) return false;
  if (/^[12]/.test(number)) return number === cnsOf(number.slice(0, 11));
  return /^[789]/.test(number) && weightedSum(number) % 11 === 0;
}
