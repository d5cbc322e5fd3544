const brands = ['velmora', 'orquilo', 'sanlo'];

/** The brand behind `--brand`, or the one that development starts. */
export function chosenBrand() {
  const at = process.argv.indexOf('--brand');
  const brand = at < 0 ? 'velmora' : process.argv[at + 1];
  if (brands.includes(brand)) return brand;
  console.error(`--brand is one of ${brands.join(', ')}.`);
  process.exit(1);
}
