/**
 * Groups the digits of an amount in threes. A text with a decimal mark stays as typed. If the text cannot be an
 * amount, returns the text before the change.
 */
export function getValueWithCurrencyMask(before: string, text: string, divider?: string): string {
  const [groups, decimal] = divider === ',' ? [',', '.'] : ['.', ','];
  const mark = text.indexOf(decimal);
  if (mark >= 0) {
    const isAmount = mark === text.lastIndexOf(decimal) && text.lastIndexOf(groups) < mark;
    return isAmount ? text : before;
  }
  return text.replace(/[.,]/g, '').replace(/\B(?=(\d{3})+$)/g, groups);
}

type Currency = { currency?: string; currencyDivider?: string };

/** The text to show after `before` has changed to `typed`. Undefined if `typed` contains other characters. */
export function amountAfter(typed: string, before: string, { currency = '', currencyDivider }: Currency) {
  const bare = (text: string) => text.replace(currency, '');
  if (!/^[\d.,]*$/.test(bare(typed))) return undefined;
  return currency + getValueWithCurrencyMask(bare(before), bare(typed), currencyDivider);
}
