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
    'a stream that is told twice is there once',
    { kind: 'created', stream: stream('b') },
    ['a', 'b'],
    undefined,
  ],
  ['nobody sees who has no name', { kind: 'created', stream: stream('c', '') }, ['a', 'b'], undefined],
  [
    'who leaves another one alone brings him into sight',
    { kind: 'destroyed', streamId: 'a' },
    ['b'],
    undefined,
  ],
  [
    'a changed stream brings all into sight',
    { kind: 'changed', streamId: 'b', change: {} },
    ['a', 'b'],
    undefined,
  ],
  ['one can be looked at alone', { kind: 'focused', streamId: 'b' }, ['a', 'b'], 'b'],
])('%s', (_, action, shown, focus) => {
  const after = afterStreamEvent(both, action);
  expect(shownStreams(after).map(({ streamId }) => streamId)).toEqual(shown);
  expect(after.focus).toBe(focus);
});
