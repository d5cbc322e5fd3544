/** A CPF with valid check digits for the n-th fictional person. */
export function cpfOf(n: number): string {
  const digits = [...String(100_000_000 + n)].map(Number);
  for (const length of [9, 10]) {
    const sum = digits.reduce((total, digit, index) => total + digit * (length + 1 - index), 0);
    digits.push(((sum * 10) % 11) % 10);
  }
  return digits.join('');
}
