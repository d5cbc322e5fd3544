import type { Id } from './envelope';

/** A professional of a patient's primary-care team. */
export type ApsTeamMember = {
  idProfessional: Id;
  name?: string;
  photo?: string;
  specialty?: string;
  professionalType?: { id?: string; descricao?: string };
  /** The professional council, such as "CRM". */
  council?: string;
  /** The state where the professional is registered. */
  uf?: string;
};

/** An option of the health survey. Records from a catalogue are sent back completely. */
export type ApsSurveyOption = {
  label: string;
  value: Id;
  /** The name of an illness. */
  descricao?: string | null;
};

/** The answers to the health survey, as the platform stores them. */
export type ApsSurveyAnswers = {
  profession: ApsSurveyOption & { name: string };
  physicalActivity: string;
  disease: (ApsSurveyOption & { name?: string | null; followUp?: boolean })[];
  smoke: boolean;
  wantStopSmoking: boolean;
  ratingMentalHealth: string;
  physicalHealth: ApsSurveyOption;
};
