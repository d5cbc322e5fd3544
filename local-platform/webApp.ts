/*
 * Serves files from a folder and answers other paths with `index.html`, so that the app's own
 * routes can be opened directly. `answer` tries `file` first and turns to `page` when there is
 * none, except in the built folders. Compressed files stay in memory as long as the object lives,
 * while the page is read and given its settings anew for each request.
 */
import { readFile, stat } from 'node:fs/promises';
import { extname, join, normalize } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import type { Answer, Request } from './http';
import { settingsFor } from './settings';

const types: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.map': 'application/json',
  '.otf': 'font/otf',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};
/**
 * Compressing these formats again would cost time and save next to nothing.
 */
const isPackedAlready = (type: string) => /^image\/(jpeg|png|webp)|woff2/.test(type);

const packers = {
  br: (content: Buffer) =>
    promisify(brotliCompress)(content, { params: { [constants.BROTLI_PARAM_QUALITY]: 9 } }),
  gzip: (content: Buffer) => promisify(gzip)(content),
};

/** The export puts a hash of the content into the names of all files in these folders. */
const isBuilt = (path: string) => /^\/(_expo|assets)\//.test(path);

/** Serves the exported web app: its files, and its page with the build settings for this address. */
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
    const file = await this.file(request);
    if (file) return file;
    // The file belongs to an older build. Answer 404, because the browser could not use the HTML page in its place.
    return isBuilt(request.path) ? { status: 404, text: '' } : this.page(request);
  }

  private async file({ path, headers }: Request): Promise<Answer | null> {
    const name = normalize(path);
    const type = types[extname(name)];
    // A path without a known extension, such as `/profile`, is not looked up as a file and so
    // leads to the page.
    if (!type || name.includes('..')) return null;
    const info = await stat(join(this.folder, name)).catch(() => null);
    if (!info?.isFile()) return null;

    const common = {
      'content-type': type,
      'cache-control': isBuilt(name) ? 'public, max-age=31536000, immutable' : 'no-cache',
      vary: 'accept-encoding',
    };
    const accepted = headers['accept-encoding'] ?? '';
    // The order of the list decides, not that of the header: `gzip, br` gives `br`.
    const encoding = (['br', 'gzip'] as const).find((each) => accepted.includes(each));
    if (!encoding || isPackedAlready(type)) {
      return { status: 200, text: (await this.read(name)) ?? '', headers: common };
    }
    // The modification time is part of the key, so a file that has been rebuilt is packed again.
    const key = `${encoding} ${name} ${info.mtimeMs}`;
    const packed = this.packed.get(key) ?? this.pack(name, encoding);
    // Stores the promise, not the result, so that requests arriving while a file is being packed
    // share the work.
    this.packed.set(key, packed);
    return { status: 200, text: await packed, headers: { ...common, 'content-encoding': encoding } };
  }

  private async pack(name: string, encoding: keyof typeof packers): Promise<Buffer> {
    return packers[encoding]((await this.read(name)) ?? Buffer.alloc(0));
  }

  private async page({ origin, headers }: Request): Promise<Answer> {
    const page = await this.read('index.html');
    if (!page) return { status: 503, text: 'The web app has not been built yet.' };
    const brand = /(?:^|; )brand=(\w+)/.exec(headers.cookie ?? '')?.[1] ?? this.brand;
    // The escape is still valid JSON, and it keeps a value that contains `</script>` from ending
    // the element early.
    const settings = JSON.stringify(settingsFor(origin, brand)).replaceAll('<', '\\u003c');
    const script = `<script id="app-settings" type="application/json">${settings}</script>`;
    const html = page.toString('utf8');
    // Puts the settings ahead of the first script, so that they are in the page when it runs. If
    // there is neither a script nor a `</head>`, `search` gives -1 and they go to the very start.
    const place = Math.max(0, html.search(/<script|<\/head>/));
    return { status: 200, text: html.slice(0, place) + script + html.slice(place) };
  }

  private read(name: string): Promise<Buffer | null> {
    return readFile(join(this.folder, name)).catch(() => null);
  }
}
