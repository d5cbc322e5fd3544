import { apiBaseURL } from './client';
import type { Id } from './types';

type Download = { idAtendimento?: Id; nomeArquivo?: string } & ({ idAnexo?: Id } | { idPrescricao?: Id });

/** Tells the professional that the patient has fetched a file or a prescription. */
export const reportDownload = ({ idAtendimento = '', nomeArquivo = '', ...file }: Download, token?: string) =>
  apiBaseURL.post(
    '/integration/app-paciente/atendimento/log-download-anexo',
    { ...file, idAtendimento, origem: 'app', nomeArquivo },
    { token },
  );
