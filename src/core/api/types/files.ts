import type { Id } from './envelope';

/** A file picked on the device. */
export type AttachmentItem = {
  idAnexo: string;
  conteudoBase64?: string;
  legenda?: string;
  nomeExtensao?: string;
  uri?: string;
  uriDownload?: string;
  urlDownload?: string;
  /** In kilobytes. */
  size?: number;
  tipoAnexo?: string;
  tipoAnexoSibs?: 'EXAME' | 'OUTROS';
  /** The date of an exam ("dd/MM/yyyy") that was added during the triage. */
  date?: string;
  /** The date of an exam ("dd/MM/yyyy") that was shared with the professional. */
  dataExame?: string;
  /** Whether the upload is still running. */
  loading?: boolean;
};

/** A file that the platform already holds. */
export type PlatformFile = {
  codigoAnexo?: Id;
  idAnexo?: Id;
  id?: Id;
  legenda?: string;
  descricao?: string;
  nomeArquivo?: string;
  extensaoArquivo?: string;
  /** The extension of a file that was sent during a call. */
  nomeExtensao?: string;
  /** A path in the file storage. */
  pathS3?: string;
  tamanhoArquivoEmMB?: Id;
  tamanhoEmMB?: Id;
  urlDownload?: string;
  fezDownload?: boolean;
  /** Whether the professional has added the file. The patient cannot delete such a file. */
  anexoProfissional?: boolean;
  loading?: boolean;
};

/** The consultation that files belong to: a place in the queue (by its protocol), or an appointment. */
export type Consultation = { id: Id; isScheduled: boolean };
