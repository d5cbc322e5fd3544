import { environment } from '@/core/environment';
import { path } from './path';
import { readPublic } from './readPublic';

/** An address as the postal-code service returns it. If several streets share a code, the street is empty. */
export type PostalAddress = {
  logradouro?: string;
  complemento?: string;
  bairro?: string;
  localidade?: string;
  uf?: string;
};

/** How long (ms) to wait for the postal-code service. */
const timeLimit = 15_000;

/** The address for a postal code ("99999-999"). Undefined if the code is unknown or the service cannot be reached. */
export async function findPostalAddress(code: string): Promise<PostalAddress | undefined> {
  const address = `${environment.postalCodeUrl}${path`/ws/${code}/json/`}`;
  const place = await readPublic<PostalAddress & { erro?: unknown }>(address, timeLimit);
  return place?.erro ? undefined : place;
}
