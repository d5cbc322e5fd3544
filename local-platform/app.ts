/*
 * Serves a built web app from a folder. A request is first tried as a static file, compressed if
 * the caller accepts it; whatever is no such file gets index.html, so that the app can handle its
 * own addresses. The page is assembled per request, because the injected settings depend on the
 * caller's origin and brand cookie. Compressed files are kept in memory for the life of the
 * instance.
 */
import { readFile, stat } from 'node:fs/promises';
import { extname, join, normalize } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import type { Answer, Request } from './http';

/**
 * Also decides what counts as a file: a path whose extension is not listed here, such as
 * "/profile" or "/index.html", gets the page with its settings instead.
 */
const types: Record<string, string> = {
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.map': 'application/json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.webp': 'image/webp',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.otf': 'font/otf',
  '.woff2': 'font/woff2',
  '.wasm': 'application/wasm',
  '.txt': 'text/plain; charset=utf-8',
};
/**
 * True unless the format is compressed already: "image/png" and "font/woff2" match the pattern and
 * are sent as they are, while the lookahead exempts SVG and icons, which still shrink.
 */
const isCompressible = (type: string) => !/^image\/(?!svg|x-icon)|woff2/.test(type);

const compressors = {
  br: (content: Buffer) =>
    promisify(brotliCompress)(content, { params: { [constants.BROTLI_PARAM_QUALITY]: 8 } }),
  gzip: (content: Buffer) => promisify(gzip)(content),
};

/** Serves the exported web app: its files, and its page with the build settings of this address. */
export class WebApp {
  private readonly packed = new Map<string, Promise<Buffer>>();

  constructor(
    private readonly folder: string,
    private readonly brand: string,
  ) {}

  async isReady(): Promise<boolean> {
    return (await this.read('index.html')) !== null;
  }

  async answer(request: Request): Promise<Answer> {
    return (await this.file(request)) ?? (await this.page(request));
  }

  private async file({ path, headers }: Request): Promise<Answer | null> {
    const name = normalize(decodeURIComponent(path));
    const type = types[extname(name)];
    if (!type || name.includes('..')) return null;
    const info = await stat(join(this.folder, name)).catch(() => null);
    if (!info?.isFile()) return null;

    const accepted = headers['accept-encoding'] ?? '';
    // Brotli wins if both are accepted: "gzip, deflate, br" gives "br".
    const encoding = accepted.includes('br') ? 'br' : accepted.includes('gzip') ? 'gzip' : null;
    const answer = {
      'content-type': type,
      // The export writes a hash of the content into the names of all files in these folders.
      'cache-control': /^\/(_expo|assets)\//.test(name) ? 'public, max-age=31536000, immutable' : 'no-cache',
      vary: 'accept-encoding',
    };
    if (!encoding || !isCompressible(type)) {
      return { status: 200, text: (await this.read(name)) ?? '', headers: answer };
    }
    // The modification time is part of the key, so a rebuilt file is packed anew instead of being
    // answered from the old entry.
    const key = `${encoding} ${name} ${info.mtimeMs}`;
    const packed = this.packed.get(key) ?? this.pack(name, encoding);
    // Stores the promise before awaiting it, so simultaneous requests for one file share a single
    // compression.
    this.packed.set(key, packed);
    return { status: 200, text: await packed, headers: { ...answer, 'content-encoding': encoding } };
  }

  private async pack(name: string, encoding: keyof typeof compressors): Promise<Buffer> {
    return compressors[encoding]((await this.read(name)) ?? Buffer.alloc(0));
  }

  private async page({ origin, headers }: Request): Promise<Answer> {
    const page = await this.read('index.html');
    if (!page) return { status: 503, text: 'The web app has not been built yet.' };
    // The cookie overrides the configured brand: "a=1; brand=orquilo" gives "orquilo".
    const brand = /(?:^|; )brand=(\w+)/.exec(headers.cookie ?? '')?.[1] ?? this.brand;
    // A "</script>" inside a value would end the element early. JSON reads the escape back as "<".
    const settings = JSON.stringify(settingsFor(origin, brand)).replaceAll('<', '\\u003c');
    const script = `<script id="app-settings" type="application/json">${settings}</script>`;
    const html = page.toString('utf8');
    // Puts the settings before the first script, or before the end of the head, so they exist when
    // the app starts. If neither is found, search gives -1 and they go to the very beginning.
    const place = Math.max(0, html.search(/<script|<\/head>/));
    return { status: 200, text: html.slice(0, place) + script + html.slice(place) };
  }

  private read(name: string): Promise<Buffer | null> {
    return readFile(join(this.folder, name)).catch(() => null);
  }
}

const settingsFor = (origin: string, brand: string) => ({
  EXPO_PUBLIC_BRAND: brand,
  EXPO_PUBLIC_API_ROOT: `${origin}/api`,
  EXPO_PUBLIC_REALTIME_URL: `${origin}?ns=local`,
  EXPO_PUBLIC_REALTIME_AUTH_URL: origin,
  EXPO_PUBLIC_VIDEO_URL: `${origin}/video`,
  EXPO_PUBLIC_RECAPTCHA_URL: origin,
  EXPO_PUBLIC_LINK_HOSTS: new URL(origin).host,
  EXPO_PUBLIC_LOCAL_PLATFORM: origin,
});
