import type { Id } from '@/core/api/types';

/** The attendance to rate, with the data that the caller has. */
export type RatedAttendance = {
  idAtendimento?: Id;
  nomeProfissional?: string;
  professionalTypeLabel?: string;
};

type Opened = { appointmentDetail: RatedAttendance };
/** `avaliaProfissional`: whether the consultation took place. The next questions depend on it. */
type Road = Opened & { avaliaProfissional: boolean };
type Answers = {
  /** From 0 to 10. Only set if the consultation took place. */
  professionalNPS?: number;
  /** Why the consultation did not take place. */
  atendimentoSemChamada?: { motivo: string; comentario: string };
};

/** The questions after a consultation. Each screen passes on what the next ones need. */
export type RatingRoutes = {
  RateUs: Opened;
  CannotConsult: Road;
  RateProfessional: Road;
  RecommendProfessional: Road;
  RateOurPlatform: Road & Answers;
  RecommendOurPlatform: Road & Answers;
  RateFinished: Road &
    Answers & { platformNPS: number; professionalRate: number | null; platformRate: number | null };
};
