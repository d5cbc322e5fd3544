import { attachmentOf, refusalOf } from './fileRules';

const file = { uri: 'file:///a', name: 'exame.pdf', mimeType: 'application/pdf', size: 10 };

it.each([
  ['the largest file', { size: 7_340_032 }, undefined],
  ['one byte more', { size: 7_340_033 }, 'size'],
  ['a moving picture', { mimeType: 'image/gif' }, 'type'],
  ['a photo', { mimeType: 'image/jpeg' }, undefined],
])('%s', (_, change, refusal) => {
  expect(refusalOf({ ...file, ...change })).toBe(refusal);
});

it.each([
  ['a name with several dots', 'Sangue 12.03.2024.pdf', 'pdf'],
  ['a name without any', 'hemograma', 'pdf'],
])('the extension of %s', (_, name, extension) => {
  expect(attachmentOf({ ...file, name }, '').nomeExtensao).toBe(extension);
});
