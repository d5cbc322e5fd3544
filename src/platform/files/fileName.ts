import type { FileToDownload } from './types';

/** A name that no other download has, made of nothing that a file system could take for a path. */
export function fileNameFor({ filename, idAtendimento, key }: FileToDownload, unique: string) {
  const parts = [idAtendimento, key, unique].map(String);
  return [...(filename ? [filename] : []), ...parts].join('_').replace(/\W/g, '_');
}

export const extensionOf = ({ extension }: FileToDownload) => extension.replace(/\W/g, '');

export const mimeTypeOf = (extension: string) =>
  extension === 'pdf' ? 'application/pdf' : `image/${extension === 'jpg' ? 'jpeg' : extension}`;
