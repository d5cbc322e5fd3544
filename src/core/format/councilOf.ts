/** A professional's registration, "CRM 104233/SP", as number and state. */
export function councilOf(registration = '') {
  const [before = '', state = ''] = registration.trim().split('/');
  return { numeroConselho: before.split(' ')[1] ?? '', conselhoUf: state };
}
