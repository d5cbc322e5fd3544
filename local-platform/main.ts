import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { answerApi } from './api';
import { WebApp } from './app';
import { answerControl } from './control';
import { type Answer, type Request, readRequest, send } from './http';
import { Platform } from './platform';
import { realtimeSignIn, serveRealtime } from './realtime';

type Options = { port: number; brand: string; appDir: string };

/** Starts a platform of its own; port 0 takes any free one. */
export async function startPlatform({ port, brand, appDir }: Options) {
  const platform = new Platform();
  const app = new WebApp(appDir, brand);
  const realtime = serveRealtime(platform.realtime);

  const answer = async (request: Request, isFromHere: boolean): Promise<Answer | null> => {
    const { method, path } = request;
    if (method === 'OPTIONS') return { status: 204 };
    if (path.startsWith('/api/')) return answerApi(request, platform);
    if (
      path.startsWith('/identitytoolkit.googleapis.com/') ||
      path.startsWith('/securetoken.googleapis.com/')
    ) {
      return realtimeSignIn(path, request.body);
    }
    if (path === '/control/ready') {
      const isReady = await app.isReady();
      return { status: isReady ? 200 : 503, body: { ready: isReady } };
    }
    const chosenBrand = /^\/control\/brand\/(\w+)$/.exec(path)?.[1];
    if (chosenBrand) {
      return {
        status: 302,
        text: '',
        headers: { location: '/', 'set-cookie': `brand=${chosenBrand}; Path=/` },
      };
    }
    if (path.startsWith('/control/')) {
      return isFromHere
        ? answerControl(request, platform)
        : { status: 403, body: { error: 'Only from this machine.' } };
    }
    return app.answer(request);
  };

  const server = createServer(async (message: IncomingMessage, response: ServerResponse) => {
    try {
      const request = await readRequest(message);
      const result = await answer(request, isLoopback(message.socket.remoteAddress));
      if (!result) return void message.socket.destroy();
      send(response, { ...result, headers: { ...anyOrigin(message), ...result.headers } });
    } catch (error) {
      console.error(error);
      if (!response.headersSent) send(response, { status: 500, body: { status: 500, msg: String(error) } });
    }
  });
  server.on('upgrade', (request, socket, head) => realtime.accept(request, socket, head));

  await new Promise<void>((listening, failed) => {
    server.once('error', failed);
    server.listen(port, listening);
  });
  const origin = `http://localhost:${(server.address() as AddressInfo).port}`;
  const close = () =>
    new Promise<void>((closed) => {
      realtime.close();
      server.closeAllConnections();
      server.close(() => closed());
    });
  return { origin, close };
}

const isLoopback = (address = '') => /^(::1|(::ffff:)?127\.)/.test(address);

/** The app may be served from another port during development, so any page may call. */
const anyOrigin = ({ headers }: IncomingMessage) => ({
  'access-control-allow-origin': '*',
  'access-control-allow-methods': 'GET, POST, PUT, PATCH, DELETE',
  'access-control-allow-headers': headers['access-control-request-headers'] ?? '*',
  'access-control-max-age': '600',
});

if (require.main === module) {
  const { PORT = '4010', BRAND = 'velmora', APP_DIR = 'dist/web' } = process.env;
  startPlatform({ port: Number(PORT), brand: BRAND, appDir: APP_DIR })
    .then(({ origin }) => console.log(origin))
    .catch((error: Error) => {
      console.error(error.message);
      process.exitCode = 1;
    });
}
