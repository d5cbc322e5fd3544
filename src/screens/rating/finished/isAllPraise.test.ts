import { isAllPraise } from './isAllPraise';

const liked = { professionalNPS: 8, platformNPS: 8, professionalRate: 5, platformRate: 5 };

it.each([
  ['counts the lowest good marks as praise', {}, true],
  ['is not satisfied with a score of 7 for the platform', { platformNPS: 7 }, false],
  ['is not satisfied with a score of 7 for the professional', { professionalNPS: 7 }, false],
  ['is not satisfied with four stars for the platform', { platformRate: 4 }, false],
  ['is not satisfied with four stars for the professional', { professionalRate: 4 }, false],
  ['is not satisfied if there was no consultation', { professionalNPS: undefined }, false],
])('isAllPraise %s', (_, marks, isPraise) => {
  expect(isAllPraise({ ...liked, ...marks })).toBe(isPraise);
});
