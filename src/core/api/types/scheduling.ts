import type { ProfessionalType } from './clinic';
import type { Id } from './envelope';

/** One professional that the search has found; the booking keeps the whole record. */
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

/** Free times as the platform writes them ("14:00"), by the code of their time of day ("TARDE"). */
export type DayPeriods = Record<string, string[] | null>;
