import { ThemeAssets } from '@/core/brand';
import { cpfValid } from '@/core/format/cpfValid';

const name = String.raw`[^<>()[\]\\.,;:\s@"]+`;
const local = String.raw`(?:${name}(?:\.${name})*|".+")`;
const host = String.raw`(?:\[\d{1,3}(?:\.\d{1,3}){3}\]|(?:[a-z\d-]+\.)+[a-z]{2,})`;
const address = new RegExp(`^${local}@${host}$`, 'i');

/** Whether a text can be a login. The logins of "orquilo" have no fixed format. */
export function validateCpfOrEmail(login: string): boolean {
  if (ThemeAssets.appType === 'orquilo') return login !== '';
  return address.test(login) || cpfValid(login);
}
