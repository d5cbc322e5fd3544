import { isAllPraise } from './isAllPraise';

const liked = { professionalNPS: 8, platformNPS: 8, professionalRate: 5, platformRate: 5 };

it.each([
  ['everything was liked', {}, true],
  ['the platform is recommended less', { platformNPS: 7 }, false],
  ['the professional is recommended less', { professionalNPS: 7 }, false],
  ['the platform has four stars', { platformRate: 4 }, false],
  ['the professional has four stars', { professionalRate: 4 }, false],
  ['there was no consultation to recommend', { professionalNPS: undefined }, false],
])('%s', (_, marks, isPraise) => {
  expect(isAllPraise({ ...liked, ...marks })).toBe(isPraise);
});
