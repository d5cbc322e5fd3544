import { fileIdOf } from '@/core/api/fileIds';
import type { Id } from '@/core/api/types';

/** Formats with a small picture in the lists. A professional's file can have any of them. The preview shows fewer. */
const imageFormats = ['png', 'jpg', 'jpeg', 'bmp', 'gif', 'webp', 'psd'];

type AttachmentRecord = {
  nomeExtensao?: string;
  extensaoArquivo?: string;
  /** A path in the file storage. */
  pathS3?: string;
  legenda?: string;
  /** Set only for a file picked on the phone. */
  uri?: string;
  urlDownload?: string;
  urlDownloadList?: string[];
  idAnexo?: Id;
  codigoAnexo?: Id;
  id?: Id;
  anexoProfissional?: boolean;
  /** File name that the platform expects when the app reports a download. */
  nomeArquivo?: string;
  isPrescription?: boolean;
};

/** A file record. Some lists contain pairs of key and record instead. */
export type Attachment = AttachmentRecord | [key: Id, record: AttachmentRecord];

const recordOf = (item: Attachment): AttachmentRecord => (Array.isArray(item) ? item[1] : item);

const extensionInPath = (path?: string) => path?.split('.')[1];

function hasExtension(item: Attachment, extensions: string[]) {
  const { nomeExtensao, extensaoArquivo, pathS3 } = recordOf(item);
  return [nomeExtensao, extensaoArquivo, extensionInPath(pathS3)].some((name) =>
    extensions.includes(name?.toLowerCase() ?? ''),
  );
}

export const hasThumbnail = (item: Attachment) => hasExtension(item, imageFormats);
export const isImage = (item: Attachment) => hasExtension(item, ['jpg', 'png', 'jpeg']);
export const isDocument = (item: Attachment) => hasExtension(item, ['pdf']);

/** Converts a file record from any list to the form that the preview needs. */
export function newAttachmentItem(item: Attachment, haveName = true, idAtendimento: Id = '') {
  const record = recordOf(item);
  return {
    name: record.legenda,
    uri: record.uri || record.urlDownload || record.urlDownloadList?.[0],
    key: fileIdOf(record),
    extension: record.nomeExtensao || record.extensaoArquivo || extensionInPath(record.pathS3) || 'pdf',
    isLocal: Boolean(record.uri),
    haveName,
    idAtendimento,
    anexoProfissional: record.anexoProfissional,
    nomeArquivo: record.nomeArquivo,
    isPrescription: record.isPrescription,
  };
}
