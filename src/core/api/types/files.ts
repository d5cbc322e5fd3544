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
  /** Kilobytes */
  size?: number;
  tipoAnexo?: string;
  tipoAnexoSibs?: 'EXAME' | 'OUTROS';
  /** "dd/MM/yyyy" */
  date?: string;
  /** "dd/MM/yyyy" */
  dataExame?: string;
  /** The upload still runs. */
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
  /** The professional added it, so the patient can't delete it. */
  anexoProfissional?: boolean;
  loading?: boolean;
};

/** Where files go: to a place in the queue by its protocol, or to an appointment. */
export type Consultation = { id: Id; isScheduled: boolean };
