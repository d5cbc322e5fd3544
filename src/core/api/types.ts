/**
 * The platform's records, as far as the app reads them. The platform may leave
 * out any field, so only what identifies a record is required.
 */

/** The platform sends the same id as a number here and as its text there. */
export type Id = number | string;

export type ApiEnvelope<T = unknown> = {
  /** The platform's verdict; 200 means success, whatever the HTTP status was. */
  status: number;
  msg?: string;
  object?: T | null;
};

export type TokenRefreshAnswer = { accessToken?: string };

// Who is signed in

export type ProfileClinic = { id?: number; nome?: string; produto?: string };

export type ProfilePatient = {
  id?: number;
  nome?: string;
  nomeSocial?: string;
  email?: string;
  emailDescaracterizado?: string;
  cpf?: string;
  telefoneCelular?: string;
  telefoneCelularSemFormatacao?: string;
  dataNascimento?: string;
  titularidade?: string;
  clinica?: { nome?: string };
};

export type SignedInUser = {
  id?: number;
  nome?: string;
  origin?: string;
  urlFoto?: string;
  clinica?: ProfileClinic;
  paciente?: ProfilePatient;
  /** Added on sign-in: renews the session. */
  refreshToken?: string;
  /** Added on sign-in: the session token of the brand "orquilo". */
  authorization?: string;
};

export type ProfileEntry = {
  token?: string;
  /** Stands in for `token` in the answers to the brand "orquilo". */
  authorization?: string;
  refreshToken?: string;
  flagDesabilitarHub?: boolean;
  usuario?: SignedInUser;
  servicosClinica?: ClinicServices;
};

export type ChosenProfile = {
  /** The user account, not the patient. */
  id?: number;
  idDoPaciente?: number;
  nome?: string;
  login?: string;
  urlFoto?: string;
  perfil?: string;
  isBrasil?: boolean;
  acessoSMB?: boolean;
  hasVelmoraIntegration?: boolean;
  flagIsUbrel?: boolean;
  clinica?: ProfileClinic;
  paciente?: ProfilePatient;
};

export type PatientDetails = {
  id?: number;
  nome?: string;
  nomeSocial?: string;
  nomeMae?: string;
  flagMaeDesconhecida?: boolean;
  email?: string;
  sexo?: string;
  idGenero?: Id;
  idRacaCor?: Id;
  dataNascimento?: string;
  dataNascimentoFmt?: string;
  telefoneCelular?: string;
  urlFoto?: string;
  cpf?: string;
  cpfFmt?: string;
  cns?: string;
  carteiraConvenio?: string;
  identidade?: string;
  dataEmissaoIdentidade?: string;
  orgaoEmissorIdentidade?: string;
  ufNascimento?: string;
  municipioNascimento?: string;
  idNacionalidade?: Id;
  idPaisNascimentoEstrangeiro?: Id;
  passaporte?: string;
  dataEmissaoPassaporte?: string;
  dataValidadePassaporte?: string;
  cep?: string;
  endereco?: string;
  numeroLogradouro?: string;
  complemento?: string;
  bairro?: string;
  cidade?: string;
  uf?: string;
  pais?: string;
  flagAps?: boolean;
  flagAutorizacaoDadosLaboratoriais?: boolean;
  pendenteAtualizacaoDadosCadastrais?: boolean;
};

// What the clinic offers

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
  /** Spelled so by the platform. */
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

export type ClinicServices = Partial<Record<ServiceKey, ServiceRecord | null>>;

export type ClinicData = ClinicServices & {
  idClinica?: Id;
  urlsLogotipo?: { URL_LOGO_MOBILE?: string } | null;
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
  flagSmallBusiness?: boolean;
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
  nome?: string;
  urlFoto?: string;
  conselho?: string;
  tipoConselho?: string;
  idEspecialidade?: Id;
  nomeEspecialidade?: string;
  sobre?: string;
  qualificacoes?: { anoFormacao?: Id; nomeCurso?: string; nomeInstituicao?: string }[];
};

/** The patient's health-plan card; passed on whole. */
export type HealthPlanCard = { id?: Id; numeroCartao?: string; paciente?: { name?: string } };

// What the triage asks about; the platform gets its records back whole

export type SymptomRecord = { id: Id; descricao?: string; imagem?: string };

export type IllnessItem = { id: Id; descricao?: string };

export type MedicineSearchEntry = { idMedicamento: Id; nome?: string; classeTerapeutica?: string };

// Paying

export type SavedCard = {
  id?: number;
  tipo?: 'CREDIT' | 'DEBIT';
  finalCartao?: string;
  bandeira?: unknown;
  urlBandeira?: string;
  flagDefault?: boolean;
  /** Added by the card lists for the pickers. */
  icon?: string;
  description?: string;
};

export type AppointmentPayment = {
  id?: Id;
  cupom?: string;
  finalCartao?: string;
  situacao?: string;
  metodoPagamento?: string;
  urlBandeiraCartao?: string;
  valorOriginalFormatado?: string;
};

// Appointments

export type Appointment = {
  /** Missing while the booking still waits for a professional; then `idPreFila` identifies it. */
  idAtendimento?: Id;
  idPreFila?: Id;
  id?: Id;
  token?: string;
  tokenId?: string;
  /** Year, month from 1, day, hour, minute, as the clock in Brasília shows them. */
  dataAtendimento?: number[];
  /** "dd/MM/yyyy HH:mm" */
  dataAtendimentoFmt?: string;
  nomeProfissional?: string;
  idProfissional?: Id;
  urlFoto?: string;
  especialidade?: string;
  especialidadelabel?: string;
  idEspecialidade?: Id;
  tipoProfissional?: ProfessionalType;
  idTipoProfissional?: string;
  flagConsultaConfirmada?: boolean;
  flagProfissionalCorporate?: boolean;
  atendimentoOrquilo?: boolean;
  pagamento?: AppointmentPayment | null;
  avaliacaoMedico?: { avaliacao?: number } | null;
  qtdAnexosRecentes?: number;
};

export type AppointmentDetails = {
  id?: Id;
  idPreFila?: Id;
  token?: string;
  tokenId?: string;
  /** "dd/MM/yyyy HH:mm" */
  dataAgendamento?: string;
  /** "dd/MM/yyyy", a text here */
  dataAtendimento?: string;
  /** "HH:mm" */
  horaAtendimento?: string;
  nomeProfissional?: string;
  fotoProfissional?: string;
  especialidadeProfissional?: string;
  nomeTipoProfissional?: string;
  idProfissional?: Id;
  idEspecialidadeProfissional?: Id;
  tipoProfissional?: ProfessionalType;
  parecerDoMedico?: string;
  avaliacaoMedico?: { avaliacao?: number } | null;
  desfecho?: string;
  pagamento?: AppointmentPayment | null;
  anexosPaciente?: PlatformFile[] | null;
  anexosProfissional?: PlatformFile[] | null;
  prescricoes?: { arquivos?: PlatformFile[] | null }[] | null;
  flagConsultaConfirmada?: boolean;
  /** Added by the app: the record came from the partner's web office. */
  isAppointmentFromOQ?: boolean;
};

// Files

/** A file picked on the device. */
export type AttachmentItem = {
  idAnexo: string;
  conteudoBase64?: string;
  legenda?: string;
  nomeExtensao?: string;
  uri?: string;
  uriDownload?: string;
  urlDownload?: string;
  /** Kilobytes */
  size?: number;
  tipoAnexo?: string;
  tipoAnexoSibs?: 'EXAME' | 'OUTROS';
  /** "dd/MM/yyyy" */
  date?: string;
  /** "dd/MM/yyyy" */
  dataExame?: string;
  /** The upload still runs. */
  loading?: boolean;
};

/** A file that the platform already holds. */
export type PlatformFile = {
  codigoAnexo?: Id;
  idAnexo?: Id;
  id?: Id;
  legenda?: string;
  descricao?: string;
  nomeArquivo?: string;
  extensaoArquivo?: string;
  tamanhoArquivoEmMB?: Id;
  tamanhoEmMB?: Id;
  urlDownload?: string;
  fezDownload?: boolean;
  /** The professional added it, so the patient can't delete it. */
  anexoProfissional?: boolean;
  loading?: boolean;
};

// The realtime queue

export type QueueEntry = {
  status?: string;
  statusAgendamento?: string;
  idAtendimento?: Id;
  idPreFila?: string;
  idProtocolo?: Id;
  idProfissional?: Id;
  nomeProfissional?: string;
  fotoProfissional?: string;
  especialidadeProfissional?: string;
  sexoProfissional?: string;
  tipoProfissional?: string;
  idTipoProfissional?: string;
  metodoPagamento?: string;
  /** "dd/MM/yyyy HH:mm:ss" */
  dataHoraAgendada?: string;
  posicaoFila?: number;
  /** Minutes; -1 while the professional runs late. */
  tempoEstimado?: number;
  tempoMinimoEspera?: number;
  tempoMaximoEspera?: number;
  acessouHistoricoPaciente?: boolean;
  npsRespondido?: boolean;
  anexos?: Record<string, PlatformFile>;
};

export type CallRecord = {
  status?: string;
  statusFila?: string;
  idAtendimento?: Id;
  idChamada?: Id;
  idPreFila?: string;
  tokenChamada?: string;
  tipoMeeting?: string;
  idProfissional?: Id;
  nomeProfissional?: string;
  registroProfissional?: string;
  urlFoto?: string;
  fotoProfissional?: string;
  sexo?: string;
  sexoProfissional?: string;
  idEspecialidade?: Id;
  nomeEspecialidade?: string;
  zoomMeetingId?: string;
  zoomMeetingUrl?: string;
  zoomMeetingPasswd?: string;
};

/** One booked attendance in the patient's scheduled node. */
export type ScheduledQueueEntry = { chamada?: CallRecord; filaAtendimento?: QueueEntry };

/** A realtime node as its [key, value] pairs, whole-number keys first. */
export type QueueList<Value> = [key: string, value: Value][];

export type ImmediateQueueList = QueueList<CallRecord | QueueEntry>;
export type ScheduledQueueList = QueueList<ScheduledQueueEntry>;

export type AttachmentSummary = {
  qtdAttachments: number;
  attendanceId: Id;
  nomeProfissional?: string;
  dataHoraAtendimento?: string;
};
