import { createServer } from 'node:http';
import type { AddressInfo, Socket } from 'node:net';
import { answerApi } from './api';
import { answerControl } from './control';
import { type Answer, findRoute, type Request, readRequest, send } from './http';
import { localPages, pages } from './pages';
import { Platform } from './platform';
import { serveRealtime } from './realtime/protocol';
import { realtimeSignIn } from './realtime/signIn';
import { isVideoSignal, serveSignals } from './video/signals';
import { WebApp } from './webApp';

type Options = { port: number; brand: string; appDir: string };

/** Starts a platform. Port 0 takes any free port. */
export async function startPlatform({ port, brand, appDir }: Options) {
  const server = createServer();
  await new Promise<void>((listening, failed) => {
    server.once('error', failed);
    server.listen(port, listening);
  });
  const origin = `http://localhost:${(server.address() as AddressInfo).port}`;

  const platform = new Platform(origin);
  const app = new WebApp(appDir, brand);
  const realtime = serveRealtime(platform.realtime);

  const signals = serveSignals(platform.video);

  server.on('upgrade', (request, socket, head) =>
    (isVideoSignal(request) ? signals : realtime).accept(request, socket, head),
  );
  server.on('request', async (message, response) => {
    try {
      const request = await readRequest(message);
      const answer = await answerFor(request, platform, app, isLoopback(message.socket.remoteAddress));
      if (answer) send(response, answer, request);
      else breakOffAnswer(message.socket);
    } catch (error) {
      // The browser has closed the connection, so there is nobody to answer.
      if (response.destroyed) return;
      console.error(error);
      if (!response.headersSent) response.writeHead(500);
      response.end();
    }
  });

  const close = async () => {
    platform.attendances.stop();
    realtime.close();
    signals.close();
    server.closeAllConnections();
    await new Promise((closed) => server.close(closed));
  };
  return { origin, close };
}

/**
 * Breaks off in the middle of an answer. If the connection closed without any answer, the browser would repeat the
 * request by itself and the app would not notice the failure.
 */
const breakOffAnswer = (socket: Socket) => socket.end('HTTP/1.1 200 OK\r\nContent-Length: 1\r\n\r\n');

async function answerFor(
  request: Request,
  platform: Platform,
  app: WebApp,
  isLocal: boolean,
): Promise<Answer | null> {
  const { method, path } = request;
  if (method === 'OPTIONS') return { status: 204 };
  if (path.startsWith('/api/')) return answerApi(request, platform);
  if (/^\/(identitytoolkit|securetoken)\.googleapis\.com\//.test(path)) return realtimeSignIn(request);

  if (path === '/control/ready') return { status: (await app.isReady()) ? 200 : 503 };
  const brand = /^\/control\/brand\/(\w+)$/.exec(path)?.[1];
  if (brand) return { status: 302, headers: { location: '/', 'set-cookie': `brand=${brand}; Path=/` } };
  if (path.startsWith('/control/')) {
    return isLocal
      ? answerControl(request, platform)
      : { status: 403, body: { error: 'Only from this machine.' } };
  }

  const page = findRoute(isLocal ? { ...pages, ...localPages } : pages, method, path);
  if (page) return page.handler({ ...request, params: page.params }, platform);
  return app.answer(request);
}

const isLoopback = (address = '') => /^(::1|(::ffff:)?127\.)/.test(address);

if (require.main === module) {
  const { PORT = '4010', BRAND = 'velmora', APP_DIR = 'dist/web' } = process.env;
  startPlatform({ port: Number(PORT), brand: BRAND, appDir: APP_DIR })
    .then(({ origin }) => console.log(origin))
    .catch((error: Error) => {
      console.error(error.message);
      process.exitCode = 1;
    });
}
