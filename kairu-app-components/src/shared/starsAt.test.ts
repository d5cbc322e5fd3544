import { starsAt } from './starsAt';

const strip = { width: 200, starCount: 5, minimumStars: 1 };

it.each([
  ['on the first star', 10, 1],
  ['just past the first star', 41, 2],
  ['exactly at the end of the second', 80, 2],
  ['on the last star', 199, 5],
  ['left of the strip', -30, 1],
  ['right of the strip', 201, undefined],
])('a finger %s (%d) gives %s', (_, x, stars) => {
  expect(starsAt(x, strip)).toBe(stars);
});
