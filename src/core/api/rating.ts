import { apiBaseURL, patientApi } from './client';
import { path } from './path';
import type { Id } from './types';

export type Marks = {
  /** Stars, 1 to 5. */
  avaliacao: number | null;
  /** Codes of what the patient liked (five stars) or of what could be better (fewer stars). */
  detalhes: string[];
  /** How likely the patient is to recommend the professional or the platform, from 0 to 10. */
  nps?: number;
  comentario: string;
};

export type AttendanceRating = {
  idAtendimento?: Id;
  /** False if the consultation did not take place. Then `atendimentoSemChamada` contains the reason. */
  avaliaProfissional: boolean;
  medico?: Marks;
  atendimentoSemChamada?: { motivo: string; comentario: string };
  plataforma: Marks;
};

export const postRating = (rating: AttendanceRating, token: string) =>
  patientApi.post('/avaliacao-atendimento/salvar/', rating, { token });

/** Some clinics let their patients give friends a free consultation. */
export const readReferralCampaign = (clinicId: Id, token: string) =>
  apiBaseURL.get<{ ativo?: boolean; link?: string }>(path`/campanha/clinica/${clinicId}`, { token });
