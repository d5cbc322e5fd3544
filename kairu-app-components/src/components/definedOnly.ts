/** Removes undefined values, which would override earlier styles in a list. */
export const definedOnly = <T extends object>(style: T) =>
  Object.fromEntries(Object.entries(style).filter(([, value]) => value !== undefined)) as Partial<T>;
