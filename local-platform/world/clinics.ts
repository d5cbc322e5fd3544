import type { Clinic } from './types';

type ClinicSeed = Pick<Clinic, 'name' | 'product' | 'demandsSecondFactor'> & {
  services: readonly (keyof typeof serviceKinds)[];
};

const serviceKinds = {
  servicoMedico: { id: 'MEDICO', descricao: 'Médico(a)' },
  servicoEnfermagem: { id: 'ENFERMEIRO', descricao: 'Enfermeiro(a)' },
  servicoPsicologia: { id: 'PSICOLOGO', descricao: 'Psicólogo(a)' },
  servicoNutricao: { id: 'NUTRICIONISTA', descricao: 'Nutricionista' },
};

/** What each clinic of a world offers. */
export const clinicSeeds = {
  central: {
    name: 'Clínica Central',
    product: 'CORPORATE',
    demandsSecondFactor: false,
    services: ['servicoMedico', 'servicoPsicologia', 'servicoNutricao'],
  },
  guarded: {
    name: 'Clínica Aurora',
    product: 'OPERADORA',
    demandsSecondFactor: true,
    services: ['servicoMedico', 'servicoEnfermagem'],
  },
  small: {
    name: 'Espaço Equilíbrio',
    product: 'OPERADORA',
    demandsSecondFactor: false,
    services: ['servicoPsicologia'],
  },
} as const satisfies Record<string, ClinicSeed>;

export function createClinic(id: number, seed: ClinicSeed): Clinic {
  const { name, product, demandsSecondFactor } = seed;
  const services = Object.fromEntries(
    Object.entries(serviceKinds).map(([key, kind]) => [
      key,
      serviceOf(kind, (seed.services as readonly string[]).includes(key)),
    ]),
  );
  const settings = {
    idClinica: id,
    nomeClinica: name,
    urlsLogotipo: { URL_LOGO_MOBILE: null },
    flagHabilitarAutenticacaoDoisFatoresLoginPaciente: demandsSecondFactor,
    flagPossuiAlgumServicoHabilitado: true,
    flagHabilitarAgendamentoOperadora: false,
    flagVlmPlus: false,
    flagSmallBusiness: false,
    flagLiberarChamadaPorTokenAutorizacaoExterno: false,
    ...services,
  };
  return { id, name, product, demandsSecondFactor, settings };
}

const serviceOf = (kind: { id: string; descricao: string }, isOffered: boolean) => ({
  ...kind,
  descricaoGeral: kind.descricao,
  descricaoServico: kind.descricao,
  habilitado: isOffered,
  atendimentoImediato: isOffered,
  atendimentoAgendado: isOffered,
  servicoAgendamentoManual: isOffered,
  servicAgendamentoAutomatico: isOffered,
});
