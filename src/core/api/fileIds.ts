import type { Id, PlatformFile } from './types';

type Name = 'id' | 'idAnexo' | 'codigoAnexo';

/** The platform's lists use different names for the id of a file, and some files have several ids. */
const firstOf =
  (...names: Name[]) =>
  (file: Pick<PlatformFile, Name>): Id =>
    names.map((name) => file[name]).find(Boolean) ?? '';

/** The id that distinguishes the files of a list. */
export const fileIdOf = firstOf('idAnexo', 'codigoAnexo', 'id');

/** The id that the platform needs to delete a shared file. */
export const sharedIdOf = firstOf('codigoAnexo', 'idAnexo', 'id');

/** The id under which a file of an appointment is stored and reported. */
export const appointmentFileIdOf = firstOf('id', 'codigoAnexo', 'idAnexo');

/** Whether one of the file's ids is this one. */
export const hasFileId = (file: Pick<PlatformFile, Name>, id: Id) =>
  [file.idAnexo, file.codigoAnexo, file.id].some((other) => other && String(other) === String(id));
