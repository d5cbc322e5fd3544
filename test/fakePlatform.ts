import axios, { AxiosError, type InternalAxiosRequestConfig } from 'axios';
import { roots } from '@/core/api/addresses';

type Sent = { route: string; token?: string; headers: Record<string, unknown>; body: unknown };
type Answer = { httpStatus: number; body: unknown };
/** "offline" closes the connection without an answer. */
export type Reply = Answer | 'offline';
type Handler = Reply | ((sent: Sent) => Reply | Promise<Reply>);

export const ok = (object: unknown = null): Answer => ({ httpStatus: 200, body: { status: 200, object } });
export const refuse = (httpStatus: number, msg?: string, object: unknown = null): Answer => ({
  httpStatus,
  body: { status: httpStatus, msg, object },
});

/**
 * Replaces the network in tests. All code of the app that uses the network stays real. A route looks like "GET
 * P/usuario/validar-token": "P/" is the part of the platform for the patient's app, "R/" its root. A list holds one
 * reply for each request, and the last one is repeated.
 */
export function fakePlatform(routes: Record<string, Handler | Handler[]>) {
  const sent: Sent[] = [];
  axios.defaults.adapter = async (config) => {
    const request = describe(config);
    sent.push(request);
    const found = routes[request.route] ?? refuse(404, `${request.route} is not served in this test`);
    const handler = Array.isArray(found) ? (found.length > 1 ? found.shift() : found[0]) : found;
    const reply = typeof handler === 'function' ? await withinLimit(handler(request), config) : handler;
    if (!reply || reply === 'offline') throw new AxiosError('Network Error', AxiosError.ERR_NETWORK, config);
    return { data: reply.body, status: reply.httpStatus, statusText: '', headers: {}, config };
  };
  return {
    sent,
    /** The requests in order, each with its token. */
    log: () => sent.map(({ route, token }) => (token === undefined ? route : `${route} ${token}`)),
  };
}

/** A real request also ends by itself when the answer takes too long. */
async function withinLimit(reply: Reply | Promise<Reply>, { timeout }: InternalAxiosRequestConfig) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const end = new Promise<Reply>((resolve) => {
    timer = setTimeout(resolve, timeout, 'offline');
  });
  const first = await Promise.race([reply, end]);
  clearTimeout(timer);
  return first;
}

function describe({ method, baseURL, url = '', data, headers }: InternalAxiosRequestConfig): Sent {
  const root = baseURL === roots.patient ? 'P' : 'R';
  const token = headers.get('token');
  return {
    route: `${method?.toUpperCase()} ${root}/${url.replace(/^\//, '')}`,
    token: typeof token === 'string' ? token : undefined,
    headers: { ...headers },
    body: typeof data === 'string' ? JSON.parse(data) : data,
  };
}
