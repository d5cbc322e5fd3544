import { environment } from '@/core/environment';
import { path } from './path';

/** As the postal-code service writes it. It leaves empty what several streets share. */
export type PostalAddress = {
  logradouro?: string;
  complemento?: string;
  bairro?: string;
  localidade?: string;
  uf?: string;
};

const timeLimit = 15_000;

/**
 * The place of a postal code, "99999-999"; undefined where nobody knows it or the service can't be reached. A public
 * service is asked, which learns nothing of the patient.
 */
export async function findPostalAddress(code: string): Promise<PostalAddress | undefined> {
  const limit = new AbortController();
  const timer = setTimeout(() => limit.abort(), timeLimit);
  try {
    const answer = await fetch(`${environment.postalCodeUrl}${path`/ws/${code}/json/`}`, {
      signal: limit.signal,
    });
    const place: PostalAddress & { erro?: unknown } = await answer.json();
    return answer.ok && !place.erro ? place : undefined;
  } catch {
    return undefined;
  } finally {
    clearTimeout(timer);
  }
}
