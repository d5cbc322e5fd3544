import { shrinkPlan } from './shrinkPlan';

const photo = { name: 'IMG_1.PNG', mimeType: 'image/png', width: 800, height: 600 };
const heic = { name: 'IMG_1.HEIC', mimeType: 'image/heic' };

it.each([
  ['a small photo stays as it is', {}, undefined],
  ['one whose size nobody knows, too', { width: 0, height: 0 }, undefined],
  [
    'a large one is shrunk to what fits',
    { width: 1536, height: 1536 },
    { width: 768, mimeType: 'image/png' },
  ],
  ["an iPhone's own format becomes JPEG", heic, { width: 800, name: 'IMG_1.jpg', mimeType: 'image/jpeg' }],
])('%s', (_, change, plan) => {
  const found = shrinkPlan({ ...photo, ...change });
  if (plan) expect(found).toMatchObject(plan);
  else expect(found).toBeUndefined();
});
