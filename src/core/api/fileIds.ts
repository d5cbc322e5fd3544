import type { Id, PlatformFile } from './types';

type Name = 'id' | 'idAnexo' | 'codigoAnexo';

/** The platform's lists name the id of a file differently, and some name several. */
const firstOf =
  (...names: Name[]) =>
  (file: Pick<PlatformFile, Name>): Id =>
    names.map((name) => file[name]).find(Boolean) ?? '';

/** Tells the files of a list apart. */
export const fileIdOf = firstOf('idAnexo', 'codigoAnexo', 'id');

/** By which the platform lets go of what a patient has shared. */
export const sharedIdOf = firstOf('codigoAnexo', 'idAnexo', 'id');

/** Under which a file of an appointment is kept and reported. */
export const appointmentFileIdOf = firstOf('id', 'codigoAnexo', 'idAnexo');

/** Whether any list knows the file by this id. */
export const goesBy = (file: Pick<PlatformFile, Name>, id: Id) =>
  [file.idAnexo, file.codigoAnexo, file.id].some((other) => other && String(other) === String(id));
