/** A file that the patient attaches, or one that the server already has. */
export type Attachment = {
  idAnexo?: string;
  /** The server's id. If set, it replaces `idAnexo`. */
  codigoAnexo?: string;
  date?: unknown;
  tipoAnexo?: string;
  /** The caption: the name of the file without its extension. */
  legenda?: string;
  nomeExtensao?: string;
  extensaoArquivo?: string;
  uri?: string;
  uriDownload?: string;
  /** In bytes. */
  size?: number;
  conteudoBase64?: string;
};

/** Maximum size (bytes) of all attached files together. */
export const MAX_TOTAL_BYTES = 7_000_000;

export const totalOf = (attachments: readonly Attachment[]) =>
  attachments.reduce((total, { size = 0 }) => total + size, 0);

/** Free space in megabytes, rounded down to two decimals. */
export const freeMegabytes = (attachments: readonly Attachment[]) =>
  Math.max(0, Math.floor((MAX_TOTAL_BYTES - totalOf(attachments)) / 10_000)) / 100;

export const idOf = ({ codigoAnexo, idAnexo }: Attachment) => codigoAnexo ?? idAnexo;

export const isOneOf = (ids: readonly string[], { codigoAnexo, idAnexo }: Attachment) =>
  [codigoAnexo, idAnexo].some((id) => id !== undefined && ids.includes(id));

const files = (count: number) => (count === 1 ? 'arquivo' : 'arquivos');

export function titleWithCount(count: number, uploadedCount: number) {
  const pending = count - uploadedCount;
  if (count === 0) return 'Nenhum arquivo anexado';
  if (pending > 0) return `Anexando ${pending} ${files(pending)}...`;
  return `${count} ${files(count)} ${count === 1 ? 'anexado' : 'anexados'}`;
}

/**
 * How long (ms) the progress bar of a file takes to fill: 4 seconds for an empty file, 31.5 for one of 7168 kB. An
 * estimate, because uploads report no progress.
 */
export const progressMs = (bytes: number) => 4000 + ((bytes / 1000) * 27_500) / 7168;
