import type { ProfessionalSearchEntry, SpecialtyRecord } from '@/core/api/types';
import { attendancesOf, findAttendance } from '../attendances';
import { fieldsOf, type Request } from '../http';
import { newId } from '../ownState';
import { matchesSearch } from '../typed';
import type { Moment, Patient, Professional, World } from '../world';
import { brasiliaNow } from '../world/moment';
import { photoAddress, professionals, specialties } from '../world/professionals';
import { forPatients, ok, refuse } from './answers';
import { paymentRecord, paymentRefusal } from './checkout';

const pageSize = 10;

const searchEntry = (professional: Professional, origin: string): ProfessionalSearchEntry => {
  const { id, name, sex, registration, specialty, specialtyId, type } = professional;
  const [, number, state] = registration.split(' ');
  return {
    id,
    nome: name,
    nomeCompletoComSaudacao: `${type.id === 'MEDICO' ? (sex === 'M' ? 'Dr. ' : 'Dra. ') : ''}${name}`,
    especialidade: specialty,
    idEspecialidade: specialtyId,
    urlFoto: photoAddress(professional, origin),
    sexo: sex,
    tipoProfissional: type,
    flagProfissionalCorporate: false,
    tipoConselho: type.tipoConselho,
    numeroConselho: number,
    conselhoUf: state,
  };
};

function search({ body, origin }: Pick<Request, 'body' | 'origin'>) {
  const { nome, tipoProfissional, idEspecialidade, orderby, pagina } = fieldsOf(body);
  const found = professionals.filter(
    ({ name, type, specialtyId }) =>
      type.id === tipoProfissional &&
      (!idEspecialidade || specialtyId === Number(idEspecialidade)) &&
      matchesSearch(nome, name),
  );
  // By default, professionals who are free soonest come first. The unsorted list counts as that order.
  if (orderby === 'NAME') found.sort((a, b) => a.name.localeCompare(b.name, 'pt'));
  const start = Number(pagina ?? 0) * pageSize;
  return ok(found.slice(start, start + pageSize).map((professional) => searchEntry(professional, origin)));
}

const twoDigits = (part: number) => String(part).padStart(2, '0');

const hours: Record<string, string[]> = {
  MANHA: ['08:00', '08:30', '09:00', '10:30', '11:00'],
  TARDE: ['13:30', '14:00', '14:30', '16:00', '17:30'],
  NOITE: ['18:30', '19:00', '20:00'],
};

/**
 * The days of a month that can be booked. Nobody is free today, at weekends, in the month after next, or more than
 * three months ahead. The month after next is left empty for the journey that opens a month without free times.
 */
function daysOf(year: number, month: number): string[] {
  const [thisYear, thisMonth, today] = brasiliaNow();
  const distance = (year - thisYear) * 12 + month - thisMonth;
  if (distance < 0 || distance > 3 || distance === 2) return [];
  const length = new Date(Date.UTC(year, month, 0)).getUTCDate();
  const days: string[] = [];
  for (let day = distance === 0 ? today + 1 : 1; day <= length; day += 1) {
    const weekday = new Date(Date.UTC(year, month - 1, day)).getUTCDay();
    if (weekday !== 0 && weekday !== 6) days.push(`${year}-${twoDigits(month)}-${twoDigits(day)}`);
  }
  return days;
}

/** Free times of a day ("DD-MM-YYYY") by period. Times that somebody of this world has booked are taken. */
function timesOf(world: World, day: string, professionalId?: string) {
  const [date = 0, month = 0, year = 0] = day.split('-').map(Number);
  const isOpen = daysOf(year, month).includes(`${year}-${twoDigits(month)}-${twoDigits(date)}`);
  const taken = world.accounts
    .flatMap(({ patients }) => patients)
    .flatMap(attendancesOf)
    .filter(({ stage, professional }) => stage === 'open' && String(professional.id) === professionalId)
    .filter(({ startsAt }) => String(startsAt.slice(0, 3)) === String([year, month, date]))
    .map(({ startsAt: [, , , hour, minute] }) => `${twoDigits(hour)}:${twoDigits(minute)}`);
  return Object.fromEntries(
    Object.entries(hours).map(([period, times]) => [
      period,
      isOpen ? times.filter((time) => !taken.includes(time)) : [],
    ]),
  );
}

const takenMessage = 'Este horário não está mais disponível.';

/** The moment "DD/MM/YYYY HH:mm", if the professional is free then. */
function freeMoment(world: World, { id }: Professional, text: unknown): Moment | undefined {
  const parts = /^(\d\d)\/(\d\d)\/(\d{4}) (\d\d):(\d\d)$/.exec(String(text));
  const [date = 0, month = 0, year = 0, hour = 0, minute = 0] = (parts ?? []).slice(1).map(Number);
  const free = Object.values(
    timesOf(world, `${twoDigits(date)}-${twoDigits(month)}-${year}`, String(id)),
  ).flat();
  return free.includes(`${twoDigits(hour)}:${twoDigits(minute)}`)
    ? [year, month, date, hour, minute]
    : undefined;
}

/** How long (ms) a booking without a chosen professional waits until one is assigned. */
const assignmentDelay = 120_000;

type BookingRequest = { world: World; patient: Patient; body: unknown; origin: string };

/** Books a free time with the chosen professional, or else with the first of the professional type. */
function book({ world, patient, body, origin }: BookingRequest) {
  const { tipoProfissional, idProfissional, dataHoraAgendamento, pagamento, cupomDesconto } = fieldsOf(
    fieldsOf(body).atendimento,
  );
  const professional =
    idProfissional === undefined
      ? professionals.find(({ type }) => type.id === tipoProfissional)
      : professionals.find(({ id }) => String(id) === String(idProfissional));
  if (!professional) return refuse(404, 'Não encontramos este profissional.');

  const startsAt = freeMoment(world, professional, dataHoraAgendamento);
  if (!startsAt) return refuse(400, takenMessage);
  const payment = { typeId: professional.type.id, pagamento, cupomDesconto };
  const reason = paymentRefusal(patient, payment);
  if (reason) return refuse(400, reason);
  const id = newId();
  const hasChosenProfessional = idProfissional !== undefined;
  attendancesOf(patient).push({
    id,
    kind: 'scheduled',
    stage: 'open',
    professional,
    assignedAt: hasChosenProfessional ? undefined : Date.now() + assignmentDelay,
    startsAt,
    payment: paymentRecord(patient, { ...payment, hasChosenProfessional, origin }),
  });
  return ok(id);
}

const freeDays = ({ query }: { query: URLSearchParams }) =>
  ok({ datasDisponiveis: daysOf(Number(query.get('ano')), Number(query.get('mes'))) });

export const routes = forPatients({
  'GET P/clinica/listar/especialidades': () =>
    ok(
      specialties
        .filter(({ typeId }) => typeId === 'MEDICO')
        .map(
          ({ id, name, about }): SpecialtyRecord => ({ id, nome: name, descricao: about, linkImagem: '' }),
        ),
    ),

  'POST P/profissional/buscar/por/especialidade': search,
  'POST P/profissional/buscar/por/nome': search,

  'GET P/profissional/detalhar/:id': ({ params, origin }) => {
    const professional = professionals.find(({ id }) => String(id) === params.id);
    if (!professional) return refuse(404, 'Não encontramos este profissional.');
    const { name, specialty, specialtyId, type, registration } = professional;
    return ok({
      idProfissional: professional.id,
      nome: name,
      urlFoto: photoAddress(professional, origin),
      conselho: registration.replace(/ (?=\w+$)/, '/'),
      tipoConselho: type.tipoConselho,
      idEspecialidade: specialtyId,
      nomeEspecialidade: specialty,
      sobre: `Atendo em ${specialty.toLowerCase()} há mais de dez anos e gosto de explicar tudo com calma.`,
      qualificacoes: [
        { anoFormacao: 2012, nomeCurso: specialty, nomeInstituicao: 'Universidade de São Paulo' },
      ],
    });
  },

  'GET P/atendimento/primeiro-atendimento/respondido/:id': ({ patient, params }) =>
    ok(attendancesOf(patient).some(({ professional }) => String(professional.id) === params.id)),

  'POST P/atendimento/reagendar': ({ world, patient, body }) => {
    const { token, data } = fieldsOf(body);
    const attendance = findAttendance(patient, token);
    if (attendance?.stage !== 'open') return refuse(404, 'Não encontramos esta consulta.');
    const startsAt = freeMoment(world, attendance.professional, data);
    if (!startsAt) return refuse(400, takenMessage);
    attendance.startsAt = startsAt;
    return ok(null);
  },

  'POST P/atendimento/novo/agendado/v2': book,
  'POST P/atendimento/novo/agendado/sem-profissional/v2': book,

  'GET P/profissional/datas-disponiveis': freeDays,
  'GET P/agenda/sem-preferencia/datas-disponiveis': freeDays,
  'GET P/profissional/horarios-livres': ({ world, query }) =>
    ok(timesOf(world, query.get('data') ?? '', query.get('idProfissional') ?? '')),
  'GET P/agenda/sem-preferencia/horarios-disponiveis': ({ world, query }) =>
    ok(timesOf(world, query.get('data') ?? '')),
});
