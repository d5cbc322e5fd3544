import type { Id } from './envelope';

export type ServiceRecord = {
  /** Professional-type code, such as "MEDICO". */
  id?: string;
  descricao?: string;
  descricaoGeral?: string;
  descricaoServico?: string;
  habilitado?: boolean;
  atendimentoImediato?: boolean;
  atendimentoAgendado?: boolean;
  servicoAgendamentoManual?: boolean;
  /** The misspelled name is the platform's own. */
  servicAgendamentoAutomatico?: boolean;
};

export type ServiceKey =
  | 'servicoMedico'
  | 'servicoEnfermagem'
  | 'servicoPsicologia'
  | 'servicoOrquilo'
  | 'servicoNutricao'
  | 'servicoDentista'
  | 'servicoFisioterapeuta'
  | 'servicoFonoaudiologo'
  | 'servicoAssistenteSocial'
  | 'servicoOrientacaoAcademica'
  | 'servicoHealthCoach';

export type ClinicServices = Partial<Record<ServiceKey, ServiceRecord>>;

export type ClinicData = ClinicServices & {
  idClinica?: Id;
  urlsLogotipo?: { URL_LOGO_MOBILE?: string };
  minimoHorasCancelamento?: number;
  textoPrimeiroAtendimento?: string;
  textoPrimeiroAtendimentoComplemento?: string;
  flagBloqueiaReagendamentoAtendimento?: boolean;
  flagEnviarQrcodeWhatsapp?: boolean;
  flagHabilitarAgendamentoOperadora?: boolean;
  flagHabilitarAutenticacaoDoisFatoresLoginPaciente?: boolean;
  flagHabilitarMultiplosCartoesConvenio?: boolean;
  flagHabilitarPacienteConectarComLaboratoriosLirta?: boolean;
  flagLiberarChamadaPorTokenAutorizacaoExterno?: boolean;
  flagPermiteConsultaParticular?: boolean;
  flagPermiteCriacaoUrlConvidado?: boolean;
  flagPermiteEnvioBraze?: boolean;
  flagPossuiAlgumServicoHabilitado?: boolean;
  flagVerificaPrimeiroAtendimento?: boolean;
  flagVlmPlus?: boolean;
};

export type SpecialtyRecord = {
  id?: number;
  nome?: string;
  descricao?: string;
  cbo?: number | null;
  flagPediatria?: boolean;
  imagem?: string;
  linkImagem?: string;
  linkImagemSanlo?: string;
  tipoConselho?: string;
  valorConsulta?: number;
};

export type ProfessionalType = { id?: string; descricao?: string; tipoConselho?: string };

export type ProfessionalDetail = {
  idProfissional?: Id;
  nome?: string;
  urlFoto?: string;
  conselho?: string;
  tipoConselho?: string;
  idEspecialidade?: Id;
  nomeEspecialidade?: string;
  sobre?: string;
  qualificacoes?: { anoFormacao?: Id; nomeCurso?: string; nomeInstituicao?: string }[];
};

/** The patient's health-plan card. Requests send the complete record back. */
export type HealthPlanCard = {
  id?: Id;
  numeroCartao?: string | null;
  paciente?: { name?: string | null } | null;
  convenio?: { id?: Id; name?: string | null } | null;
};
