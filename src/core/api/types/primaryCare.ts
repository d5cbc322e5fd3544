import type { Id } from './envelope';

/** One of the professionals who look after a patient of the clinic's primary-care programme. */
export type ApsTeamMember = {
  idProfessional: Id;
  name?: string;
  photo?: string;
  specialty?: string;
  professionalType?: { id?: string; descricao?: string };
  /** The professional council, such as "CRM". */
  council?: string;
  /** The state of the registration. */
  uf?: string;
};

/** What can be chosen in the health survey. A record of a catalogue goes back with all that the platform sent. */
export type ApsSurveyOption = {
  label: string;
  value: Id;
  /** The name of an illness. */
  descricao?: string;
};

/** The answers to the health survey, as the platform keeps them. */
export type ApsSurveyAnswers = {
  profession: ApsSurveyOption & { name: string };
  physicalActivity: string;
  disease: (ApsSurveyOption & { name?: string; followUp?: boolean })[];
  smoke: boolean;
  wantStopSmoking: boolean;
  ratingMentalHealth: string;
  physicalHealth: ApsSurveyOption;
};
