import type { StreamEvent, StreamInfo } from '@/platform/videoSession/types';

export type Streams = {
  all: StreamInfo[];
  /** The one that fills the screen. */
  focus?: string;
};

export type StreamsAction = StreamEvent | { kind: 'focused'; streamId?: string } | { kind: 'lost' };

export const noStreams: Streams = { all: [] };

/** Any change of who is there brings everybody back into sight. */
export function afterStreamEvent(streams: Streams, action: StreamsAction): Streams {
  const { all } = streams;
  switch (action.kind) {
    case 'created': {
      const { stream } = action;
      const isKnown = all.some(({ streamId }) => streamId === stream.streamId);
      return {
        all: isKnown
          ? all.map((known) => (known.streamId === stream.streamId ? stream : known))
          : [...all, stream],
      };
    }
    case 'changed':
      return {
        all: all.map((known) =>
          known.streamId === action.streamId ? { ...known, ...action.change } : known,
        ),
      };
    case 'destroyed':
      return { all: all.filter(({ streamId }) => streamId !== action.streamId) };
    case 'focused':
      return { all, focus: action.streamId };
    case 'lost':
      return noStreams;
  }
}

/** Who has no name takes part without being seen, as a recording does. */
export const shownStreams = ({ all }: Streams) => all.filter(({ name }) => name);
