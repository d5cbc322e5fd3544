import type { Partner } from './types';

/** A value as JavaScript code. Escapes two characters of JSON that end a line in the scripts of older phones. */
const literal = (value: unknown) =>
  JSON.stringify(value).replace(/[\u2028\u2029]/g, (sign) => `\\u${sign.charCodeAt(0).toString(16)}`);

/** Makes a script run only in pages of this origin, because the patient may have opened another page meanwhile. */
export const onlyAt = (origin: string, script: string) =>
  `if (window.location.origin === ${literal(origin)}) { ${script} } true;`;

/** The script that sets the partner's variables in the page's `window`. */
export const partnerScript = ({ origin, variables }: Partner) =>
  onlyAt(
    origin,
    Object.entries(variables)
      .map(([name, value]) => `window[${literal(name)}] = ${literal(value)};`)
      .join(' '),
  );
