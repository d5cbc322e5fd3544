import { newAttachmentItem } from '@/components/files/list/attachmentItem';
import { appointmentFileIdOf } from '@/core/api/fileIds';
import type { AppointmentDetails, Id, PlatformFile } from '@/core/api/types';

export type AppointmentFile = PlatformFile & { isPrescription?: boolean };

/** For the preview and the phone. */
export const itemOf = (file: AppointmentFile, idAtendimento?: Id) => ({
  ...newAttachmentItem(file, true, idAtendimento),
  key: appointmentFileIdOf(file),
});

const compare = (one = '', other = '') => (one === other ? 0 : one < other ? -1 : 1);

export const inOrder = <T extends PlatformFile>(files: readonly T[]) =>
  [...files].sort((a, b) => compare(a.descricao, b.descricao) || compare(a.legenda, b.legenda));

/** His files and the prescriptions, which come in lists of their own. */
export const professionalFilesOf = ({ anexosProfissional, prescricoes }: AppointmentDetails) =>
  inOrder<AppointmentFile>([
    ...(anexosProfissional ?? []),
    ...(prescricoes ?? []).flatMap(({ arquivos }) =>
      (arquivos ?? []).map((file) => ({ ...file, isPrescription: true, nomeArquivo: file.descricao })),
    ),
  ]);
