/** Style lists let an undefined value erase the one below it; this leaves such values out. */
export const definedOnly = <T extends object>(style: T) =>
  Object.fromEntries(Object.entries(style).filter(([, value]) => value !== undefined)) as Partial<T>;
