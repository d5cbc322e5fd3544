import type { Partner } from './types';

/** JSON, except for two characters that end a line in the scripts of older phones. */
const literal = (value: unknown) =>
  JSON.stringify(value).replace(/[\u2028\u2029]/g, (sign) => `\\u${sign.charCodeAt(0).toString(16)}`);

/** The script runs in any page that is open at that moment, so it checks the origin first. */
export const onlyAt = (origin: string, script: string) =>
  `if (window.location.origin === ${literal(origin)}) { ${script} } true;`;

export const partnerScript = ({ origin, variables }: Partner) =>
  onlyAt(
    origin,
    Object.entries(variables)
      .map(([name, value]) => `window[${literal(name)}] = ${literal(value)};`)
      .join(' '),
  );
