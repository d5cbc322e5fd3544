import type { ProfessionalType } from './clinic';
import type { Id } from './envelope';

/** A professional that the search has found. The booking keeps the complete record. */
export type ProfessionalSearchEntry = {
  id: Id;
  nome?: string;
  nomeCompletoComSaudacao?: string;
  especialidade?: string;
  idEspecialidade?: Id;
  urlFoto?: string;
  sexo?: string;
  tipoProfissional?: ProfessionalType;
  flagProfissionalCorporate?: boolean;
  tipoConselho?: string;
  numeroConselho?: string;
  conselhoUf?: string;
};

/** Free times such as "14:00", by the platform's code for the time of day ("TARDE"). */
export type DayPeriods = Record<string, string[]>;
