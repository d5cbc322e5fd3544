/** "10,50" for 10.5. It does not round: whoever computes a price rounds it to cents first. */
export function formatPrice(value: number): string {
  const [whole, cents = ''] = String(value).split('.');
  return `${whole},${cents.padEnd(2, '0')}`;
}
