import type { ReactElement, ReactNode } from 'react';

/** The stream of another participant. */
export type StreamInfo = {
  streamId: string;
  /** The name that the participant has given. May be empty. */
  name: string;
  width: number;
  height: number;
  hasAudio: boolean;
  hasVideo: boolean;
};

/** The same event may occur twice. */
export type StreamEvent =
  | { kind: 'created'; stream: StreamInfo }
  | { kind: 'changed'; streamId: string; change: Partial<StreamInfo> }
  | { kind: 'destroyed'; streamId: string };

export type SessionProps = {
  sessionId: string;
  token: string;
  onStream: (event: StreamEvent) => void;
  /** The session could not be joined, or was lost for good. It can be joined again. */
  onLost: () => void;
  children: ReactNode;
};

export type PublisherProps = {
  /** The name that the other participants see. */
  name: string;
  hasAudio: boolean;
  hasVideo: boolean;
  camera: 'front' | 'back';
};

/** A video call. The pictures are inside `Session` and fill their parent. */
export type VideoSession = {
  /** Loads what the first session needs, while the patient still waits for the call. */
  prepare: () => void;
  /** Joins on mount and leaves on unmount. It can only be joined again after that. */
  Session: (props: SessionProps) => ReactNode;
  /** Sends camera and microphone while it is mounted, at any size. */
  Publisher: (props: PublisherProps) => ReactNode;
  /** Contains the views of the other participants: one element for each stream. */
  Subscribers: (props: { children: ReactElement<{ streamId: string }>[] }) => ReactNode;
  /** Picture and sound of one stream. */
  SubscriberView: (props: { streamId: string }) => ReactNode;
};
