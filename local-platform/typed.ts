// Normalises what patients type.

/** "11987654321" for "(11) 98765-4321". */
export const digitsOf = (typed: unknown) => String(typed ?? '').replace(/\D/g, '');

const plain = (text: unknown) =>
  String(text ?? '')
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .toLowerCase();

/** Whether a search text matches a name. Ignores accents and capitals. */
export const matchesSearch = (typed: unknown, name: string) => plain(name).includes(plain(typed));
