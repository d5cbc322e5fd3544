import type { ClinicServices } from './clinic';
import type { Id } from './envelope';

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
  /** Added by the app on sign-in: the token that renews the session. */
  refreshToken?: string;
  /** Added by the app on sign-in: the session token of the brand "orquilo". */
  authorization?: string;
};

export type ProfileEntry = {
  token?: string;
  /** Replaces `token` for the brand "orquilo". */
  authorization?: string;
  refreshToken?: string;
  flagDesabilitarHub?: boolean;
  usuario?: SignedInUser;
  servicosClinica?: ClinicServices;
};

export type ChosenProfile = {
  /** Id of the user account, not of the patient. */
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
  /** The e-mail address that the patient signs in with. */
  usuarioLogin?: string;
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
  clinica?: ProfileClinic;
  flagAps?: boolean;
  flagAutorizacaoDadosLaboratoriais?: boolean;
  pendenteAtualizacaoDadosCadastrais?: boolean;
};
