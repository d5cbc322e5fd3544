import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { type WebSocket, WebSocketServer } from 'ws';

/** Serves web sockets on the port of an HTTP server. Calls `converse` once for each connection. */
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
