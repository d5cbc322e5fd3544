/** Each plain character with those that it replaces. Capital letters with an accent are missing here, so they are lost. */
const plain: Record<string, string> = {
  a: 'àáâäæãåāăą',
  c: 'çćč',
  d: 'đď',
  e: 'èéêëēėęě',
  g: 'ğǵ',
  h: 'ḧ',
  i: 'îïíīįì',
  l: 'ł',
  m: 'ḿ',
  n: 'ñńǹň',
  o: 'ôöòóœøōõő',
  p: 'ṕ',
  r: 'ŕř',
  s: 'ßśšşș',
  t: 'ťț',
  u: 'ûüùúūǘůűų',
  w: 'ẃ',
  x: 'ẍ',
  y: 'ÿý',
  z: 'žźż',
  '-': '·/_,:;',
};

const plainOf = new Map(
  Object.entries(plain).flatMap(([letter, marked]) => [...marked].map((mark) => [mark, letter])),
);

/** Shortens a label to a part of an event name: "Minhas Consultas" becomes "Min_Con". */
export function slugify(label?: string | null): string | false {
  if (!label) return false;
  return label
    .replace('_', ' ')
    .split(' ')
    .map((word) => word.slice(0, 3))
    .join('-')
    .replace(/\s+/g, '-')
    .replace(/./gu, (character) => plainOf.get(character) ?? character)
    .replace(/&/g, '-e-')
    .replace(/[^\w-]/g, '')
    .replace(/-{2,}/g, '-')
    .replace(/-+/g, '_');
}
