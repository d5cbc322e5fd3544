import type { Id } from '@/core/api/types';

/** The attendance to rate, with the data that the caller has. */
export type RatedAttendance = {
  idAtendimento?: Id;
  nomeProfissional?: string;
  professionalTypeLabel?: string;
};

type RatedParams = { appointmentDetail: RatedAttendance };
/** The answer to the first question. `avaliaProfissional`: whether the consultation took place. */
type AnsweredParams = RatedParams & { avaliaProfissional: boolean };
type Answers = {
  /** From 0 to 10. Only set if the consultation took place. */
  professionalNPS?: number;
  /** Why the consultation did not take place. */
  atendimentoSemChamada?: { motivo: string; comentario: string };
};

/** The questions after a consultation. Each screen passes on what the next ones need. */
export type RatingRoutes = {
  RateUs: RatedParams;
  CannotConsult: AnsweredParams;
  RateProfessional: AnsweredParams;
  RecommendProfessional: AnsweredParams;
  RateOurPlatform: AnsweredParams & Answers;
  RecommendOurPlatform: AnsweredParams & Answers;
  RateFinished: AnsweredParams &
    Answers & { platformNPS: number; professionalRate: number | null; platformRate: number | null };
};
