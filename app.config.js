const { existsSync, readFileSync } = require('node:fs');
const { join } = require('node:path');

const needed = [
  'EXPO_PUBLIC_BRAND',
  'EXPO_PUBLIC_API_ROOT',
  'EXPO_PUBLIC_REALTIME_URL',
  'EXPO_PUBLIC_REALTIME_EMAIL',
  'EXPO_PUBLIC_REALTIME_PASSWORD',
  'EXPO_PUBLIC_FIREBASE_API_KEY',
  'EXPO_PUBLIC_FIREBASE_APP_ID',
  'EXPO_PUBLIC_FIREBASE_PROJECT_ID',
  'EXPO_PUBLIC_VIDEO_URL',
  'EXPO_PUBLIC_VIDEO_KEY',
  'EXPO_PUBLIC_SUPPORT_CHAT_URL',
  'EXPO_PUBLIC_RECAPTCHA_SITE_KEY',
  'EXPO_PUBLIC_WEB_APP_URL',
  'EXPO_PUBLIC_WEB_OFFICE_URL',
  'EXPO_PUBLIC_CHAT_SUBSCRIBE_KEY',
  'EXPO_PUBLIC_CHAT_PUBLISH_KEY',
  'EXPO_PUBLIC_TERMS_OF_USE_URL',
  'EXPO_PUBLIC_PRIVACY_POLICY_URL',
  'EXPO_PUBLIC_LINK_HOSTS',
];

// An app that was built without an address would only show it to a patient.
const isRelease = process.env.NODE_ENV === 'production' && !process.env.EXPO_PUBLIC_LOCAL_PLATFORM;
const missing = isRelease ? needed.filter((name) => !process.env[name]) : [];
if (missing.length) throw new Error(`A release needs these settings (see .env.example): ${missing.join(', ')}`);

const brand = process.env.EXPO_PUBLIC_BRAND || 'velmora';
const file = join(__dirname, 'brands', `${brand}.json`);
if (!existsSync(file)) throw new Error(`EXPO_PUBLIC_BRAND: there is no brand "${brand}" in brands/.`);
const record = JSON.parse(readFileSync(file, 'utf8'));

module.exports = {
  expo: {
    name: record.name,
    slug: brand,
    scheme: record.scheme,
    version: '1.0.0',
    orientation: 'portrait',
    icon: record.icon,
    platforms: ['android', 'ios', 'web'],
    web: { bundler: 'metro', output: 'single', favicon: record.icon },
    experiments: { reactCompiler: true, tsconfigPaths: true },
  },
};
