import type { PartnerVideo } from '@/core/api/types';
import { getStatus, handleVideoName } from './getStatus';

const course = (...ids: number[]) => ids.map((id) => ({ id }) as PartnerVideo);

it.each([
  ['nothing watched: the first one is open', course(7, 8, 9), [], ['next', 'locked', 'locked'], 0],
  [
    'a gap: the first video that is missing comes next, and ids may be texts',
    course(1, 2, 3, 4),
    ['1', '3'],
    ['watched', 'next', 'watched', 'locked'],
    0.5,
  ],
  ['a replay does not count twice', course(1, 2), [1, 1], ['watched', 'next'], 0.5],
  ['all watched: nothing is next', course(1, 2), [2, 1], ['watched', 'watched'], 1],
  ['no videos', [], [1], [], 0],
])('%s', (_, videos, watched, expected, done) => {
  const { statusOf, progress } = getStatus(videos, watched);
  expect(videos.map(statusOf)).toEqual(expected);
  expect(progress).toBe(done);
});

it.each([
  ['A ESCUTA É O COMEÇO', 'A escuta é o começo'],
  ['', ''],
])('the title "%s" is shown as "%s"', (name, shown) => {
  expect(handleVideoName(name)).toBe(shown);
});
