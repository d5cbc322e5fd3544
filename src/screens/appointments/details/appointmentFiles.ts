import { newAttachmentItem } from '@/components/files/list/attachmentItem';
import { appointmentFileIdOf } from '@/core/api/fileIds';
import type { AppointmentDetails, Id, PlatformFile } from '@/core/api/types';

export type AppointmentFile = PlatformFile & { isPrescription?: boolean };

/** The file as the preview and the download need it. */
export const itemOf = (file: AppointmentFile, idAtendimento?: Id) => ({
  ...newAttachmentItem(file, true, idAtendimento),
  key: appointmentFileIdOf(file),
});

const compare = (one = '', other = '') => (one === other ? 0 : one < other ? -1 : 1);

export const inOrder = <T extends PlatformFile>(files: readonly T[]) =>
  [...files].sort((a, b) => compare(a.descricao, b.descricao) || compare(a.legenda, b.legenda));

/** The professional's files and prescriptions, which the platform sends in separate lists. */
export const professionalFilesOf = ({ anexosProfissional, prescricoes }: AppointmentDetails) =>
  inOrder<AppointmentFile>([
    ...(anexosProfissional ?? []),
    ...(prescricoes ?? []).flatMap(({ arquivos }) =>
      (arquivos ?? []).map((file) => ({ ...file, isPrescription: true, nomeArquivo: file.descricao })),
    ),
  ]);
