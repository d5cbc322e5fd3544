import { patientApi } from './client';
import { path } from './path';
import type { Id, ProfessionalDetail } from './types';

export const readProfessional = (id: Id, token?: string) =>
  patientApi.get<ProfessionalDetail>(path`/profissional/detalhar/${id}`, { token });
