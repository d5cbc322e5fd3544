import { extensionOf, fileNameFor, mimeTypeOf } from './fileName';

const file = { url: '', extension: 'pdf', filename: 'Receita médica.', idAtendimento: 12, key: 'a/../b' };

it.each([
  ['every part is in the name', file, 'Receita_m_dica__12_a____b_1_2'],
  ['a file may have no name', { ...file, filename: '' }, '12_a____b_1_2'],
  ['a result from a laboratory', { url: '', extension: 'pdf', filename: 'exame_TSH' }, 'exame_TSH_1_2'],
  ['a file may keep its own name', { ...file, filename: 'ebook-superapp', isNamed: true }, 'ebook-superapp'],
  ['a missing part keeps its place', { url: '', extension: 'pdf', key: 7 }, 'undefined_7_1_2'],
])('%s', (_, given, name) => {
  expect(fileNameFor(given, '1-2')).toBe(name);
});

it.each([
  ['jpeg', 'jpeg'],
  ['pdf/../../x', 'pdf'],
  ['verylongone', 'pdf'],
  ['', 'pdf'],
])('the extension "%s" becomes "%s"', (extension, safe) => {
  expect(extensionOf({ url: '', extension })).toBe(safe);
});

it.each([
  ['pdf', 'application/pdf'],
  ['DOCX', 'application/vnd.openxmlformats-officedocument.wordprocessingml.document'],
  ['xls', 'application/vnd.ms-excel'],
  ['jpg', 'image/jpeg'],
  ['png', 'image/png'],
])('a phone opens "%s" as %s', (extension, type) => {
  expect(mimeTypeOf(extension)).toBe(type);
});
