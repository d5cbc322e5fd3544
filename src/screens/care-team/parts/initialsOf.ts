/** The titles that the platform writes before some names. */
const title = /^(?:Dra?\.?|Zaz) +/i;

/** The first letters of the first two names. A title before them does not count. */
export function initialsOf(name = ''): string {
  const [first = '', second = ''] = name.trim().replace(title, '').split(' ');
  return ([...first][0] ?? '') + ([...second][0] ?? '');
}
