import { documentTypes } from '@/core/codes/documentTypes';
import type { FileToDownload } from './types';

/** A name that no other download has, made of nothing that a file system could take for a path; or its own one. */
export function fileNameFor({ filename, idAtendimento, key, isNamed }: FileToDownload, unique: string) {
  if (isNamed && filename) return filename;
  // What belongs to no appointment has neither.
  const ids = idAtendimento === undefined && key === undefined ? [] : [idAtendimento, key];
  return [...(filename ? [filename] : []), ...ids.map(String), unique].join('_').replace(/\W/g, '_');
}

/** Most files without a proper extension are prescriptions and reports. */
export const extensionOf = ({ extension }: FileToDownload) =>
  /^[a-z\d]{1,8}$/i.test(extension) ? extension : 'pdf';

/** Android looks for a program that opens it by this. */
export function mimeTypeOf(extension: string) {
  const name = extension.toLowerCase();
  return documentTypes[name] ?? `image/${name === 'jpg' ? 'jpeg' : name}`;
}
