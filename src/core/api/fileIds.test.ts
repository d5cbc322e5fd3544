import { appointmentFileIdOf, fileIdOf, sharedIdOf } from './fileIds';

const ids = { id: 1, idAnexo: 2, codigoAnexo: 3 };

it.each([
  ['fileIdOf', 'idAnexo', fileIdOf],
  ['sharedIdOf', 'codigoAnexo', sharedIdOf],
  ['appointmentFileIdOf', 'id', appointmentFileIdOf],
] as const)('%s prefers `%s` if a file has several ids', (_, preferred, idOf) => {
  expect(idOf(ids)).toBe(ids[preferred]);
  expect(idOf({ idAnexo: null as never, codigoAnexo: 3 })).toBe(3);
  expect(idOf({})).toBe('');
});
