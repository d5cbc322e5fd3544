import { professionalTypesID } from '@/core/codes/professionals';
import { patientApi } from './client';
import { path } from './path';
import type { DayPeriods, Id, ProfessionalSearchEntry, SpecialtyRecord } from './types';

export const listSpecialties = (token?: string) =>
  patientApi.get<SpecialtyRecord[]>('clinica/listar/especialidades', { token });

export type ProfessionalSearch = {
  typeId?: string;
  /** Null searches all specialties. */
  specialtyId?: Id | null;
  orderBy?: 'DATE' | 'NAME';
  name: string;
  /** Counted from 0. */
  page: number;
};

/** One page of professionals. An empty page means that there are no more. */
export const searchProfessionals = (
  { typeId, specialtyId, orderBy, name, page }: ProfessionalSearch,
  token?: string,
  signal?: AbortSignal,
) =>
  patientApi.post<ProfessionalSearchEntry[]>(
    `profissional/buscar/por/${typeId === professionalTypesID.MED ? 'especialidade' : 'nome'}`,
    { idEspecialidade: specialtyId, orderby: orderBy, pagina: page, nome: name, tipoProfissional: typeId },
    { token, signal, judge: 'list' },
  );

/** Whether the patient has had a consultation with this doctor before. */
export const readIsKnownPatient = (professionalId: Id, token?: string) =>
  patientApi.get<boolean>(path`atendimento/primeiro-atendimento/respondido/${professionalId}`, { token });

/** Without `professionalId`, the platform finds a professional who is free. */
type Agenda = { professionalId?: Id };

/** The days of a month with free times, as "YYYY-MM-DD". `month` is counted from 1. */
export function listFreeDays({ professionalId }: Agenda, year: number, month: number, token?: string) {
  const query = `ano=${year}&mes=${month}`;
  return patientApi.get<{ datasDisponiveis?: string[] }>(
    professionalId === undefined
      ? `agenda/sem-preferencia/datas-disponiveis?${query}`
      : `${path`/profissional/datas-disponiveis?idProfissional=${professionalId}`}&${query}`,
    { token },
  );
}

/** `day` has the format "YYYY-MM-DD". */
export function listFreeTimes({ professionalId }: Agenda, day: string, token?: string) {
  const query = `data=${day.split('-').reverse().join('-')}`;
  return patientApi.get<DayPeriods>(
    professionalId === undefined
      ? `agenda/sem-preferencia/horarios-disponiveis?${query}`
      : `${path`profissional/horarios-livres?idProfissional=${professionalId}`}&${query}`,
    { token },
  );
}
