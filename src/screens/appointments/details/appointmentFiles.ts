import type { AppointmentDetails, PlatformFile } from '@/core/api/types';

export type AppointmentFile = PlatformFile & { isPrescription?: boolean };

const compare = (one = '', other = '') => (one === other ? 0 : one < other ? -1 : 1);

const sorted = (files: AppointmentFile[]) =>
  [...files].sort((a, b) => compare(a.descricao, b.descricao) || compare(a.legenda, b.legenda));

/** What the patient has sent, and what the professional has: files and prescriptions. */
export const filesOf = ({ anexosPaciente, anexosProfissional, prescricoes }: AppointmentDetails) => ({
  patient: sorted(anexosPaciente ?? []),
  professional: sorted([
    ...(anexosProfissional ?? []),
    ...(prescricoes ?? []).flatMap(({ arquivos }) =>
      (arquivos ?? []).map((file) => ({ ...file, isPrescription: true })),
    ),
  ]),
});

export const keyOf = ({ id, codigoAnexo, idAnexo }: PlatformFile) => id ?? codigoAnexo ?? idAnexo;
