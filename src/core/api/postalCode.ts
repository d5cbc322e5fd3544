import { environment } from '@/core/environment';
import { path } from './path';
import { readPublic } from './readPublic';

/** As the postal-code service writes it. It leaves empty what several streets share. */
export type PostalAddress = {
  logradouro?: string;
  complemento?: string;
  bairro?: string;
  localidade?: string;
  uf?: string;
};

const timeLimit = 15_000;

/** The place of a postal code, "99999-999"; undefined where nobody knows it or the service can't be reached. */
export async function findPostalAddress(code: string): Promise<PostalAddress | undefined> {
  const address = `${environment.postalCodeUrl}${path`/ws/${code}/json/`}`;
  const place = await readPublic<PostalAddress & { erro?: unknown }>(address, timeLimit);
  return place?.erro ? undefined : place;
}
