import { attachmentOf, refusalOf } from './fileRules';

const file = { uri: 'file:///a', name: 'exame.pdf', mimeType: 'application/pdf', size: 10 };

it.each([
  ['the largest file', { size: 7_340_032 }, undefined],
  ['one byte more', { size: 7_340_033 }, 'size'],
  ['a moving picture', { mimeType: 'image/gif' }, 'type'],
  ['a photo', { mimeType: 'image/jpeg' }, undefined],
  ['a photo of no known type', { name: 'foto.jpg', mimeType: '' }, 'type'],
  ['a program, which browsers let through', { name: 'a.exe', mimeType: 'application/x-msdownload' }, 'type'],
  ['a document that the device has no program for', { name: 'Laudo.DOCX', mimeType: '' }, undefined],
  ['an archive that the device has no program for', { name: 'laudo.rar', mimeType: '' }, 'type'],
])('%s', (_, change, refusal) => {
  expect(refusalOf({ ...file, ...change })).toBe(refusal);
});

it.each([
  ['a name with several dots', 'Sangue 12.03.2024.pdf', 'pdf'],
  ['a name without any', 'hemograma', 'pdf'],
])('the extension of %s', (_, name, extension) => {
  expect(attachmentOf({ ...file, name }, '').nomeExtensao).toBe(extension);
});

it('the size is that of the content, whatever the picker has said', () => {
  expect(attachmentOf(file, Buffer.alloc(1536).toString('base64')).size).toBe(1.5);
  expect(attachmentOf(file, Buffer.alloc(1024).toString('base64')).size).toBe(1);
});
