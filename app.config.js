const { readFileSync, existsSync } = require('node:fs');
const { join } = require('node:path');

const brand = process.env.EXPO_PUBLIC_BRAND || 'velmora';
const file = join(__dirname, 'brands', `${brand}.json`);
if (!existsSync(file)) throw new Error(`EXPO_PUBLIC_BRAND: there is no brand "${brand}" in brands/.`);
const record = JSON.parse(readFileSync(file, 'utf8'));

module.exports = {
  expo: {
    name: record.name ?? 'Velmora',
    slug: brand,
    version: '1.0.0',
    orientation: 'portrait',
    platforms: ['android', 'ios', 'web'],
    web: { bundler: 'metro', output: 'single' },
    experiments: { reactCompiler: true, tsconfigPaths: true },
  },
};
