import type { StreamEvent, StreamInfo } from '@/platform/videoSession/types';

export type Streams = {
  all: StreamInfo[];
  /** Id of the stream that fills the screen. Undefined while all streams are visible. */
  focus?: string;
};

export type StreamsAction = StreamEvent | { kind: 'focused'; streamId?: string } | { kind: 'lost' };

export const noStreams: Streams = { all: [] };

/** Any change of the streams makes all of them visible again. */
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

/** Streams without a name are not shown. A recording, for example, takes part without a name. */
export const shownStreams = ({ all }: Streams) => all.filter(({ name }) => name);
