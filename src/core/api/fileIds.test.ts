import { appointmentFileIdOf, fileIdOf, sharedIdOf } from './fileIds';

it.each([
  ['the lists', fileIdOf, 2],
  ['the platform, when a patient takes it back,', sharedIdOf, 3],
  ['an appointment', appointmentFileIdOf, 1],
])('%s: each knows a file with several ids by its own', (_, idOf, id) => {
  expect(idOf({ id: 1, idAnexo: 2, codigoAnexo: 3 })).toBe(id);
  expect(idOf({ idAnexo: null as never, codigoAnexo: 3 })).toBe(3);
  expect(idOf({})).toBe('');
});
