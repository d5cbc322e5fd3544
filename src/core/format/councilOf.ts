/** Splits a professional's registration, such as "CRM 104233/SP", into number and state. */
export function councilOf(registration = '') {
  const [before = '', state = ''] = registration.trim().split('/');
  return { numeroConselho: before.split(' ')[1] ?? '', conselhoUf: state };
}
