import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { root } from './install.mjs';

/** The names of all brands. Each has a record in brands/. */
export const brands = readdirSync(join(root, 'brands'))
  .filter((name) => name.endsWith('.json'))
  .map((name) => name.replace('.json', ''));

/** The brand after the option `--brand`. Defaults to "velmora". */
export function chosenBrand() {
  const at = process.argv.indexOf('--brand');
  const brand = at < 0 ? 'velmora' : process.argv[at + 1];
  if (brands.includes(brand)) return brand;
  console.error(`--brand is one of ${brands.join(', ')}.`);
  process.exit(1);
}
