import { appointmentFileIdOf, fileIdOf, sharedIdOf } from './fileIds';

it.each([
  ['fileIdOf', fileIdOf, 2],
  ['sharedIdOf', sharedIdOf, 3],
  ['appointmentFileIdOf', appointmentFileIdOf, 1],
])('%s has its own preference if a file has several ids', (_, idOf, id) => {
  expect(idOf({ id: 1, idAnexo: 2, codigoAnexo: 3 })).toBe(id);
  expect(idOf({ idAnexo: null as never, codigoAnexo: 3 })).toBe(3);
  expect(idOf({})).toBe('');
});
