import type { StreamInfo } from '@/platform/videoSession/types';
import { afterStreamEvent, type StreamsAction, shownStreams } from './streams';

const stream = (streamId: string, name = streamId): StreamInfo => ({
  streamId,
  name,
  width: 1,
  height: 1,
  hasAudio: true,
  hasVideo: true,
});
const both = { all: [stream('a'), stream('b')], focus: 'a' };

it.each<[string, StreamsAction, string[], string | undefined]>([
  [
    'keeps one copy of a stream that is reported twice',
    { kind: 'created', stream: stream('b') },
    ['a', 'b'],
    undefined,
  ],
  ['hides a stream without a name', { kind: 'created', stream: stream('c', '') }, ['a', 'b'], undefined],
  [
    'shows the remaining stream when the focused one ends',
    { kind: 'destroyed', streamId: 'a' },
    ['b'],
    undefined,
  ],
  [
    'shows all streams when one has changed',
    { kind: 'changed', streamId: 'b', change: {} },
    ['a', 'b'],
    undefined,
  ],
  ['shows a single stream when the patient enlarges it', { kind: 'focused', streamId: 'b' }, ['a', 'b'], 'b'],
])('%s', (_, action, shown, focus) => {
  const after = afterStreamEvent(both, action);
  expect(shownStreams(after).map(({ streamId }) => streamId)).toEqual(shown);
  expect(after.focus).toBe(focus);
});
