import type { PartnerVideo } from '@/core/api/types';
import { getStatus, handleVideoName } from './getStatus';

const course = (...ids: number[]) => ids.map((id) => ({ id }) as PartnerVideo);

it.each([
  [
    'with nothing watched, only the first video is unlocked',
    course(7, 8, 9),
    [],
    ['next', 'locked', 'locked'],
    0,
  ],
  [
    'with a gap, the first unwatched video comes next (ids may be strings)',
    course(1, 2, 3, 4),
    ['1', '3'],
    ['watched', 'next', 'watched', 'locked'],
    0.5,
  ],
  ['a video that was watched twice counts once', course(1, 2), [1, 1], ['watched', 'next'], 0.5],
  ['with all videos watched, none comes next', course(1, 2), [2, 1], ['watched', 'watched'], 1],
  ['without videos, the progress is 0', [], [1], [], 0],
])('%s', (_, videos, watched, expected, done) => {
  const { statusOf, progress } = getStatus(videos, watched);
  expect(videos.map(statusOf)).toEqual(expected);
  expect(progress).toBe(done);
});

it.each([
  ['A ESCUTA É O COMEÇO', 'A escuta é o começo'],
  ['', ''],
  [undefined, ''],
])('shows the title "%s" as "%s"', (name, shown) => {
  expect(handleVideoName(name)).toBe(shown);
});
