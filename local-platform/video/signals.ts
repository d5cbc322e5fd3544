/*
 * Connects web sockets to the video rooms: the address names the call and the token, incoming
 * messages go to the participant's `receive`, and outgoing ones are sent as JSON.
 */
import type { IncomingMessage } from 'node:http';
import { fieldsOf, parseBody } from '../http';
import { serveSockets } from '../sockets';
import type { VideoRooms } from './rooms';

const address = /^\/video\/([^/?]+)\?token=(\w+)$/;

export const isVideoSignal = ({ url = '' }: IncomingMessage) => address.test(url);

export const serveSignals = (rooms: VideoRooms) =>
  serveSockets((socket, { url = '' }) => {
    const [, call = '', token = ''] = address.exec(url) ?? [];
    const place = rooms.join(call, token, (message) => socket.send(JSON.stringify(message)));
    // `join` gives null when the token does not belong to this call.
    if (!place) return socket.close();
    socket.on('message', (data: Buffer) =>
      place.receive({ kind: '', ...fieldsOf(parseBody(data.toString())) }),
    );
    socket.on('close', place.leave);
  });
