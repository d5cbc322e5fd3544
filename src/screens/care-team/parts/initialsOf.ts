const title = /^(?:Dra?\.?|Zaz) +/i;

/** The first letters of the first two names, without a title before them. */
export function initialsOf(name = ''): string {
  const [first = '', second = ''] = name.trim().replace(title, '').split(' ');
  return ([...first][0] ?? '') + ([...second][0] ?? '');
}
