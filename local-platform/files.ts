import { randomUUID } from 'node:crypto';

type StoredFile = { content: Buffer; type: string };

const types: Record<string, string> = {
  pdf: 'application/pdf',
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  png: 'image/png',
};

/** Files sent by patients and professionals, each under an address that nobody can guess. */
export class Files {
  private readonly stored = new Map<string, StoredFile>();

  constructor(private readonly origin: string) {}

  /** Stores a file and returns its address. */
  keep(base64: unknown, extension: unknown): string {
    const type = types[String(extension).toLowerCase()] ?? 'application/octet-stream';
    const name = `${randomUUID()}.${String(extension)}`;
    this.stored.set(name, { content: Buffer.from(String(base64), 'base64'), type });
    return `${this.origin}/files/${encodeURIComponent(name)}`;
  }

  find = (name: string) => this.stored.get(name);
}
