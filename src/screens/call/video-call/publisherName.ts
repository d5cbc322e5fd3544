/** The first and the last of a patient's names. */
export function publisherName(name = '') {
  const names = name.split(' ').filter(Boolean);
  return names.length > 1 ? `${names[0]} ${names.at(-1)}` : (names[0] ?? '');
}
