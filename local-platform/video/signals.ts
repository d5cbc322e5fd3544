import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { type WebSocket, WebSocketServer } from 'ws';
import { fieldsOf, parseBody } from '../http';
import type { VideoRooms } from './rooms';

const address = /^\/video\/([^/?]+)\?token=(\w+)$/;

export const isVideoSignal = ({ url = '' }: IncomingMessage) => address.test(url);

/** Carries the signals of the video calls. */
export function serveSignals(rooms: VideoRooms) {
  const server = new WebSocketServer({ noServer: true });
  const sockets = new Map<WebSocket, string>();

  function converse(socket: WebSocket, url = '') {
    const [, call = '', token = ''] = address.exec(url) ?? [];
    const place = rooms.join(call, token, (message) => socket.send(JSON.stringify(message)));
    if (!place) return socket.close();
    sockets.set(socket, call);
    socket.on('message', (data: Buffer) =>
      place.receive({ kind: '', ...fieldsOf(parseBody(data.toString())) }),
    );
    socket.on('error', () => socket.terminate());
    socket.on('close', () => {
      sockets.delete(socket);
      place.leave();
    });
  }

  return {
    accept(request: IncomingMessage, socket: Duplex, head: Buffer): void {
      server.handleUpgrade(request, socket, head, (client) => converse(client, request.url));
    },
    /** Cuts everybody in a call off, as a network in trouble does. */
    cut(call: string): void {
      for (const [socket, joined] of sockets) if (joined === call) socket.terminate();
    },
    close(): void {
      for (const socket of sockets.keys()) socket.terminate();
    },
  };
}
