import type { AppointmentDetails, PlatformFile } from '@/core/api/types';

export type AppointmentFile = PlatformFile & { isPrescription?: boolean };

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
