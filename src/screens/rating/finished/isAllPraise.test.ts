import { isAllPraise } from './isAllPraise';

const liked = { professionalNPS: 8, platformNPS: 8, professionalRate: 5, platformRate: 5 };

it.each([
  ['is true if the patient liked everything', {}, true],
  ['is false if the score of the platform is below 8', { platformNPS: 7 }, false],
  ['is false if the score of the professional is below 8', { professionalNPS: 7 }, false],
  ['is false if the platform has four stars', { platformRate: 4 }, false],
  ['is false if the professional has four stars', { professionalRate: 4 }, false],
  ['is false if there was no consultation', { professionalNPS: undefined }, false],
])('%s', (_, marks, isPraise) => {
  expect(isAllPraise({ ...liked, ...marks })).toBe(isPraise);
});
