// What patients type, as the platform understands it.

/** "11987654321" for "(11) 98765-4321". */
export const digitsOf = (typed: unknown) => String(typed ?? '').replace(/\D/g, '');

const plain = (text: unknown) =>
  String(text ?? '')
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .toLowerCase();

/** Whether a name comes up in a search, whatever accents and capitals she leaves out. */
export const isFoundBy = (typed: unknown, name: string) => plain(name).includes(plain(typed));
