import type { Id } from '@/core/api/types';

/** The attendance that is rated, as far as its opener knows it. */
export type RatedAttendance = {
  idAtendimento?: Id;
  nomeProfissional?: string;
  professionalTypeLabel?: string;
};

type Opened = { appointmentDetail: RatedAttendance };
/** Whether the consultation took place: that decides what is asked next. */
type Road = Opened & { avaliaProfissional: boolean };
type Answers = {
  /** 0 to 10; only of a consultation that took place. */
  professionalNPS?: number;
  /** Why it did not take place. */
  atendimentoSemChamada?: { motivo: string; comentario: string };
};

/** What the patient is asked after a consultation. Each screen hands on what the next ones need. */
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
