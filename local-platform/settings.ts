import { readFileSync } from 'node:fs';
import { join } from 'node:path';

/** The origin of the platform in `.env.example`. */
const exampleOrigin = 'http://localhost:4010';

/** The same platform under another host name, which browsers treat as a separate site. */
const secondOrigin = 'http://127.0.0.1:4010';

const example = readFileSync(join(__dirname, '..', '.env.example'), 'utf8');

/** The app's build settings for a platform at this address. */
export function settingsFor(origin: string, brand?: string): Record<string, string> {
  const settings: Record<string, string> = {};
  for (const [, name, value] of example.matchAll(/^(\w+)=(.*)$/gm)) {
    if (!name || value === undefined) continue;
    settings[name] = value
      .replaceAll(exampleOrigin, origin)
      .replaceAll(secondOrigin, secondOriginOf(origin))
      .replaceAll(hostOf(exampleOrigin), hostOf(origin));
  }
  return brand ? { ...settings, EXPO_PUBLIC_BRAND: brand } : settings;
}

const hostOf = (origin: string) => new URL(origin).host;

/** Other devices reach the platform under one address only, so both origins are the same for them. */
function secondOriginOf(origin: string): string {
  const { hostname, port } = new URL(origin);
  if (hostname === 'localhost') return `http://127.0.0.1:${port}`;
  return hostname === '127.0.0.1' ? `http://localhost:${port}` : origin;
}
