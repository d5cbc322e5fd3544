const loneSurrogate = /[\uD800-\uDFFF]/gu;

/**
 * Builds an address from fixed text and values that come from outside: each value stays one segment,
 * whatever it holds.
 *
 *     path`/paciente/detalhar/${patientId}`
 */
export function path(fixed: TemplateStringsArray, ...values: (string | number)[]): string {
  return String.raw({ raw: fixed }, ...values.map(toSegment));
}

function toSegment(value: string | number): string {
  const text = String(value).replace(loneSurrogate, '\uFFFD');
  // "." and ".." move up in an address even when they are escaped, so they are escaped twice.
  if (text === '.' || text === '..') return text.replaceAll('.', '%252E');
  return encodeURIComponent(text);
}
