/*
 * Brings the participants of a call together and passes messages between them. `admit` issues a
 * token for a call and a role, `join` takes it and adds a participant to the room, and the
 * returned `receive` and `leave` act for that participant from then on. A room exists from the
 * first join until the last leave. Each published stream is kept on its participant, which is how
 * newcomers learn of streams already running.
 */
import { newToken } from '../sessions';

/** `drawn` is the animated picture of the automatic professional. */
export type Role = 'patient' | 'guest' | 'professional' | 'drawn';

export type Stream = { streamId: string; [property: string]: unknown };

type Message = { kind: string; [field: string]: unknown };

export type Participant = { id: string; role: Role; stream?: Stream; send(message: Message): void };

/** Participants of the video calls. Pictures and sound go directly between browsers; only signals pass here. */
export class VideoRooms {
  private readonly tickets = new Map<string, { call: string; role: Role }>();
  private readonly rooms = new Map<string, Set<Participant>>();

  /** `isAutomatic`: whether the automatic professional answers a call. `onPatientJoined`: called when the patient joins. */
  constructor(
    private readonly isAutomatic: (call: string) => boolean,
    private readonly onPatientJoined: (call: string) => void,
  ) {}

  /** Creates the token with which one participant can join a call. */
  admit(call: string, role: Role): string {
    const token = newToken();
    this.tickets.set(token, { call, role });
    return token;
  }

  join(call: string, token: string, send: Participant['send']) {
    const ticket = this.tickets.get(token);
    // An unknown token and a token for another call both end here. The ticket stays in the map, so
    // the same token can join again.
    if (ticket?.call !== call) return null;
    const participant: Participant = { id: newToken(), role: ticket.role, send };
    const room = this.rooms.get(call) ?? new Set();
    this.rooms.set(call, room);
    // Sent before the newcomer is added, so the list holds the streams of the others only.
    // `flatMap` drops participants without a stream.
    send({ kind: 'welcome', streams: [...room].flatMap(({ stream }) => stream ?? []) });
    room.add(participant);
    if (ticket.role === 'patient') this.onPatientJoined(call);
    this.updateDrawnProfessional(call);

    return {
      receive: (message: Message) => this.receive(room, participant, message),
      leave: () => {
        room.delete(participant);
        this.withdraw(room, participant);
        if (room.size === 0) this.rooms.delete(call);
        this.updateDrawnProfessional(call);
      },
    };
  }

  /** Lets the browser of one patient draw the automatic professional, until a person takes over. */
  updateDrawnProfessional(call: string): void {
    const room = this.rooms.get(call) ?? new Set();
    const isWanted = this.isAutomatic(call) && !this.has(call, 'professional');
    // The earliest patient connection still in the room is the host. When it leaves, `leave` calls
    // this method again and the next one takes over.
    const [host, ...others] = [...room].filter(({ role }) => role === 'patient');
    host?.send({ kind: 'stage', page: isWanted ? `/room/${call}/drawn` : null });
    for (const other of others) other.send({ kind: 'stage', page: null });
  }

  private has = (call: string, role: Role) =>
    [...(this.rooms.get(call) ?? [])].some((participant) => participant.role === role);

  private receive(room: Set<Participant>, sender: Participant, message: Message): void {
    const others = [...room].filter((other) => other !== sender);
    const sendToOthers = (event: Message) => {
      for (const other of others) other.send(event);
    };
    if (message.kind === 'publish') {
      // `owner` comes last so that it replaces any `owner` in the message.
      sender.stream = { ...(message.stream as Stream), owner: sender.id };
      sendToOthers({ kind: 'streamCreated', stream: sender.stream });
    }
    if (message.kind === 'change' && sender.stream) {
      const { changedProperty, newValue } = message;
      // Updates the stored stream as well, so that someone who joins later gets the current state
      // in `welcome`.
      sender.stream[String(changedProperty)] = newValue;
      const { streamId } = sender.stream;
      sendToOthers({ kind: 'streamPropertyChanged', streamId, changedProperty, newValue });
    }
    if (message.kind === 'unpublish') this.withdraw(room, sender);
    if (message.kind === 'signal') {
      // A receiver who has left is not found, and the signal is dropped.
      const receiver = others.find(({ id }) => id === message.to);
      receiver?.send({ kind: 'signal', from: sender.id, data: message.data });
    }
  }

  private withdraw(room: Set<Participant>, participant: Participant): void {
    const { stream } = participant;
    if (!stream) return;
    // Cleared so that a `leave` after an `unpublish` does not announce the end of the stream
    // twice.
    participant.stream = undefined;
    for (const other of room)
      if (other !== participant) other.send({ kind: 'streamDestroyed', streamId: stream.streamId });
  }
}
