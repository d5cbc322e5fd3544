import type { IncomingMessage, ServerResponse } from 'node:http';

/**
 * A handler's answer. `body` is sent as JSON, `text` as it is. `stream` gets the open response and
 * writes to it later.
 */
export type Answer = {
  status: number;
  body?: unknown;
  text?: string | Buffer;
  headers?: Record<string, string>;
  stream?: (response: ServerResponse) => void;
};

export type Request = {
  method: string;
  path: string;
  /** Values of the path's named parts (":name"), decoded. */
  params: Record<string, string>;
  query: URLSearchParams;
  headers: Record<string, string>;
  /** Parsed JSON, or the text if it is not JSON. */
  body: unknown;
  /** The address under which the caller reached the platform. */
  origin: string;
};

/** The fields of a JSON object. Any other body has none. */
export function fieldsOf(body: unknown): Record<string, unknown> {
  return typeof body === 'object' && body !== null ? (body as Record<string, unknown>) : {};
}

/** Handlers by "METHOD /path/:name". A "/" at the end of a path makes no difference. */
export type Table<Handler> = Record<string, Handler>;

export function findRoute<Handler>(table: Table<Handler>, method: string, path: string) {
  for (const [pattern, handler] of Object.entries(table)) {
    const [patternMethod, patternPath = ''] = pattern.split(' ');
    const params = patternMethod === method ? matchPath(patternPath, path) : null;
    if (params) return { handler, params };
  }
  return null;
}

function matchPath(pattern: string, path: string): Record<string, string> | null {
  const wanted = segmentsOf(pattern);
  const given = segmentsOf(path);
  const takesRest = wanted.at(-1) === '*';
  if (takesRest ? given.length < wanted.length - 1 : given.length !== wanted.length) return null;
  const params: Record<string, string> = {};
  for (const [index, part] of wanted.entries()) {
    const segment = given[index] ?? '';
    if (part === '*') params.rest = given.slice(index).map(decode).join('/');
    else if (part.startsWith(':')) params[part.slice(1)] = decode(segment);
    else if (part !== segment) return null;
  }
  return params;
}

const segmentsOf = (path: string) => path.split('/').filter((segment) => segment !== '');

function decode(segment: string): string {
  try {
    return decodeURIComponent(segment);
  } catch {
    return segment;
  }
}

export async function readRequest(message: IncomingMessage): Promise<Request> {
  const origin = `http://${message.headers.host ?? 'localhost'}`;
  const url = new URL(message.url ?? '/', 'http://localhost');
  const chunks: Buffer[] = [];
  for await (const chunk of message) chunks.push(chunk as Buffer);
  const headers: Record<string, string> = {};
  for (const [name, value] of Object.entries(message.headers)) headers[name] = String(value);
  return {
    method: message.method ?? 'GET',
    path: url.pathname,
    params: {},
    query: url.searchParams,
    headers,
    body: parseBody(Buffer.concat(chunks).toString('utf8')),
    origin,
  };
}

export function parseBody(text: string): unknown {
  if (text === '') return undefined;
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

export function send(response: ServerResponse, answer: Answer, { headers }: Request): void {
  const { status, body, text, stream } = answer;
  response.writeHead(status, {
    'content-type': text === undefined ? 'application/json; charset=utf-8' : 'text/html; charset=utf-8',
    'cache-control': 'no-store',
    // During development another port may serve the app, so pages of any origin may call.
    'access-control-allow-origin': '*',
    'access-control-allow-methods': 'GET, POST, PUT, PATCH, DELETE',
    'access-control-allow-headers': headers['access-control-request-headers'] ?? '*',
    'access-control-max-age': '600',
    ...answer.headers,
  });
  if (stream) stream(response);
  else if (status === 204) response.end();
  else response.end(text ?? JSON.stringify(body ?? null));
}
