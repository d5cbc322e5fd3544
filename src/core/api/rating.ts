import { apiBaseURL, patientApi } from './client';
import { path } from './path';
import type { Id } from './types';

export type Marks = {
  /** Stars, 1 to 5. */
  avaliacao: number | null;
  /** Codes of what she liked at five stars, and of what could be better below. */
  detalhes: string[];
  /** How likely she is to recommend, 0 to 10. */
  nps?: number;
  comentario: string;
};

export type AttendanceRating = {
  idAtendimento?: Id;
  /** False when the consultation did not take place; `atendimentoSemChamada` then says why. */
  avaliaProfissional: boolean;
  medico?: Marks;
  atendimentoSemChamada?: { motivo: string; comentario: string };
  plataforma: Marks;
};

export const postRating = (rating: AttendanceRating, token: string) =>
  patientApi.post('/avaliacao-atendimento/salvar/', rating, { token });

/** A clinic may let its patients give friends a consultation. */
export const readReferralCampaign = (clinicId: Id, token: string) =>
  apiBaseURL.get<{ ativo?: boolean; link?: string }>(path`/campanha/clinica/${clinicId}`, { token });
