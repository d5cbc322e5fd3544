import type { Partner } from './types';

/** JSON but for two signs that end a line in the scripts of older phones. */
const literal = (value: unknown) =>
  JSON.stringify(value).replace(/[\u2028\u2029]/g, (sign) => `\\u${sign.charCodeAt(0).toString(16)}`);

/** Runs in whatever page is open by then, so it looks first where it is. */
export const onlyAt = (origin: string, script: string) =>
  `if (window.location.origin === ${literal(origin)}) { ${script} } true;`;

export const partnerScript = ({ origin, variables }: Partner) =>
  onlyAt(
    origin,
    Object.entries(variables)
      .map(([name, value]) => `window[${literal(name)}] = ${literal(value)};`)
      .join(' '),
  );
