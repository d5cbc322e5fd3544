/*
 * Describes clinics as short seeds and expands a seed into a full `Clinic`. `createClinic` turns
 * the list of offered services into one record for each known service, then lays these records and
 * the seed's flags over default settings.
 */
import type { ClinicData, ServiceKey, ServiceRecord } from '@/core/api/types';
import type { Clinic } from './types';

/**
 * The defaults of the optional fields stand in the parameters of `createClinic`.
 */
type ClinicSeed = {
  name: string;
  product: string;
  services: ServiceKey[];
  flags?: Partial<ClinicData>;
} & Partial<Pick<Clinic, 'meeting' | 'isOpen' | 'waits' | 'uncovered'>>;

/**
 * `key` is the field of the service in the clinic's settings, while `id` is the name that `waits`
 * and `uncovered` use for it.
 */
const serviceKinds: [key: ServiceKey, id: string, label: string, about: string][] = [
  ['servicoMedico', 'MEDICO', 'Médico(a)', 'Clínicos gerais e especialistas para cuidar da sua saúde.'],
  ['servicoEnfermagem', 'ENFERMEIRO', 'Enfermeiro(a)', 'Orientação e acompanhamento do seu tratamento.'],
  ['servicoPsicologia', 'PSICOLOGO', 'Psicólogo(a)', 'Conversas com especialistas em psicologia.'],
  ['servicoNutricao', 'NUTRICIONISTA', 'Nutricionista', 'Orientação sobre hábitos e alimentação saudáveis.'],
];

/** The clinics of each world. "guarded" requires a second factor, "private" takes payments, "night" is closed. */
export const clinicSeeds = {
  central: {
    name: 'Clínica Central',
    product: 'CORPORATE',
    services: ['servicoMedico', 'servicoPsicologia', 'servicoNutricao'],
    flags: { flagVlmPlus: true, flagHabilitarPacienteConectarComLaboratoriosLirta: true },
    waits: { PSICOLOGO: [10, 20] },
  },
  guarded: {
    name: 'Clínica Aurora',
    product: 'OPERADORA',
    services: ['servicoMedico', 'servicoEnfermagem'],
    flags: {
      flagHabilitarAutenticacaoDoisFatoresLoginPaciente: true,
      flagHabilitarMultiplosCartoesConvenio: true,
    },
  },
  small: {
    name: 'Espaço Equilíbrio',
    product: 'OPERADORA',
    services: ['servicoPsicologia'],
    meeting: 'TORVIX',
  },
  private: {
    name: 'Clínica Horizonte',
    product: 'CORPORATE',
    services: ['servicoMedico', 'servicoPsicologia', 'servicoNutricao'],
    flags: { flagPermiteConsultaParticular: true },
    uncovered: { NUTRICIONISTA: 'usedUp', MEDICO: 'toBePaid' },
  },
  night: {
    name: 'Clínica Vila Nova',
    product: 'CORPORATE',
    services: ['servicoMedico', 'servicoPsicologia'],
    isOpen: false,
  },
} satisfies Record<string, ClinicSeed>;

export function createClinic(
  id: number,
  {
    name,
    product,
    services,
    flags,
    meeting = 'VONAGE',
    isOpen = true,
    waits = {},
    uncovered = {},
  }: ClinicSeed,
): Clinic {
  // Services that are not offered get a record too, with all five switches false. For `small`,
  // which offers `servicoPsicologia` alone, that applies to the other three.
  const records = serviceKinds.map(([key, typeId, label, about]): [ServiceKey, ServiceRecord] => {
    const isOffered = services.includes(key);
    const record = {
      id: typeId,
      descricao: label,
      descricaoGeral: label,
      descricaoServico: about,
      habilitado: isOffered,
      atendimentoImediato: isOffered,
      atendimentoAgendado: isOffered,
      servicoAgendamentoManual: isOffered,
      servicAgendamentoAutomatico: isOffered,
    };
    return [key, record];
  });
  // Later entries win, so `flags` must stay last: `central` turns `flagVlmPlus` to true over the
  // default false.
  const settings: ClinicData = {
    idClinica: id,
    flagHabilitarAutenticacaoDoisFatoresLoginPaciente: false,
    flagPossuiAlgumServicoHabilitado: services.length > 0,
    flagHabilitarAgendamentoOperadora: false,
    flagVlmPlus: false,
    flagLiberarChamadaPorTokenAutorizacaoExterno: false,
    ...Object.fromEntries(records),
    ...flags,
  };
  // `waits` and `uncovered` are passed on without a copy. When a seed has them, the clinic shares
  // these objects with it, so a change made through the clinic would also reach clinics created
  // from the same seed later.
  return { id, name, product, settings, meeting, isOpen, waits, uncovered };
}
