/** "10,50" for 10.5. Does not round: the caller has to round to cents first. */
export function formatPrice(value: number): string {
  const [whole, cents = ''] = String(value).split('.');
  return `${whole},${cents.padEnd(2, '0')}`;
}
