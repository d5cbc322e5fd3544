import { patientApi } from './client';
import type { Id } from './types';

type Marks = { avaliacao: number; detalhes: string[]; nps: number; comentario: string };

export type AttendanceRating = {
  idAtendimento?: Id;
  /** False when the consultation did not take place; `atendimentoSemChamada` then says why. */
  avaliaProfissional: boolean;
  medico?: Marks;
  atendimentoSemChamada?: { motivo?: string; comentario?: string };
  plataforma: Marks;
};

export const postRating = (rating: AttendanceRating, token?: string) =>
  patientApi.post('/avaliacao-atendimento/salvar/', rating, { token });
