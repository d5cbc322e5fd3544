import type { ReactElement, ReactNode } from 'react';

/** What another participant sends. */
export type StreamInfo = {
  streamId: string;
  /** As the participant calls herself; may be empty. */
  name: string;
  width: number;
  height: number;
  hasAudio: boolean;
  hasVideo: boolean;
};

/** The same one may come twice. */
export type StreamEvent =
  | { kind: 'created'; stream: StreamInfo }
  | { kind: 'changed'; streamId: string; change: Partial<StreamInfo> }
  | { kind: 'destroyed'; streamId: string };

export type SessionProps = {
  sessionId: string;
  token: string;
  onStream: (event: StreamEvent) => void;
  /** The session could not be joined, or was lost and does not come back. It can be joined anew. */
  onLost: () => void;
  children: ReactNode;
};

export type PublisherProps = {
  /** Under which the other participants see the patient. */
  name: string;
  hasAudio: boolean;
  hasVideo: boolean;
  camera: 'front' | 'back';
};

/** A video call. The pictures stand within `Session` and fill what holds them. */
export type VideoSession = {
  /** Fetches what the first session needs, while the patient waits for it to be opened. */
  prepare: () => void;
  /** Joins when it is first drawn and leaves when it goes; only then may it be joined again. */
  Session: (props: SessionProps) => ReactNode;
  /** Sends camera and microphone for as long as it is drawn, in whatever size. */
  Publisher: (props: PublisherProps) => ReactNode;
  /** Holds what draws the streams of the others: one element for each, which is told its stream. */
  Subscribers: (props: { children: ReactElement<{ streamId: string }>[] }) => ReactNode;
  /** The picture and the voice of one of them. */
  SubscriberView: (props: { streamId: string }) => ReactNode;
};
