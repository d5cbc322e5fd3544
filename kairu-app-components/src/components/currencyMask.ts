/**
 * Groups the digits of an amount in threes. Behind the decimal mark it is left as it was typed, and what can't be an
 * amount is undone.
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

/** What a field shows once `typed` has taken the place of `before`. Nothing: the change is none of an amount. */
export function amountAfter(typed: string, before: string, { currency = '', currencyDivider }: Currency) {
  const bare = (text: string) => text.replace(currency, '');
  if (!/^[\d.,]*$/.test(bare(typed))) return undefined;
  return currency + getValueWithCurrencyMask(bare(before), bare(typed), currencyDivider);
}
