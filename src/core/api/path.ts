const loneSurrogate = /[\uD800-\uDFFF]/gu;

/**
 * Builds an address from fixed text and outside values. Each value stays a single segment, whatever characters it
 * contains.
 *
 *     path`/paciente/detalhar/${patientId}`
 */
export function path(fixed: TemplateStringsArray, ...values: (string | number)[]): string {
  return String.raw({ raw: fixed }, ...values.map(toSegment));
}

function toSegment(value: string | number): string {
  const text = String(value).replace(loneSurrogate, '\uFFFD');
  // Escaped once, "." and ".." would still be resolved as parts of the path. So they are escaped twice.
  if (text === '.' || text === '..') return text.replaceAll('.', '%252E');
  return encodeURIComponent(text);
}
