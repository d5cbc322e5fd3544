import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { type WebSocket, WebSocketServer } from 'ws';

/** Web sockets beside the pages of the same server. `converse` is left alone with each of them. */
export function serveSockets(converse: (socket: WebSocket, request: IncomingMessage) => void) {
  const server = new WebSocketServer({ noServer: true });
  const open = new Set<WebSocket>();
  return {
    accept(request: IncomingMessage, connection: Duplex, head: Buffer): void {
      server.handleUpgrade(request, connection, head, (socket) => {
        open.add(socket);
        socket.on('close', () => open.delete(socket));
        socket.on('error', () => socket.terminate());
        converse(socket, request);
      });
    },
    close(): void {
      for (const socket of open) socket.terminate();
    },
  };
}
