import type {
  Appointment,
  ChosenProfile,
  PatientDetails,
  ProfilePatient,
  SignedInUser,
} from '@/core/api/types';
import { type Attendance, isUnassigned } from '../attendances';
import type { Platform } from '../platform';
import type { Patient } from '../world';
import { formatMoment } from '../world/moment';
import { photoAddress } from '../world/professionals';
import { newFilesOf } from './consultationFiles';
import { addressOf } from './contact';
import { outcomeOf } from './details';
import { moreDetailsOf } from './personalData';
import { ratingOf } from './rating';

/** Patients, profiles and appointments as the platform sends them. */

const clinicRecord = ({ clinic }: Patient) => ({
  id: clinic.id,
  nome: clinic.name,
  produto: clinic.product,
});

const patientRecord = (patient: Patient): ProfilePatient => ({
  id: patient.id,
  nome: patient.name,
  nomeSocial: moreDetailsOf(patient).nomeSocial ?? '',
  cpf: patient.cpf,
  email: patient.email,
  emailDescaracterizado: maskEmail(patient.email),
  telefoneCelular: formatPhone(patient.phone),
  telefoneCelularSemFormatacao: patient.phone,
  dataNascimento: patient.birthDate,
  titularidade: patient.holding,
  clinica: clinicRecord(patient),
});

export const userRecord = (patient: Patient): SignedInUser & { login: string } => ({
  id: patient.userId,
  nome: patient.name,
  login: patient.email,
  origin: 'VELMORA',
  urlFoto: moreDetailsOf(patient).urlFoto ?? '',
  clinica: clinicRecord(patient),
  paciente: patientRecord(patient),
});

export const chosenProfile = (patient: Patient): ChosenProfile => ({
  ...userRecord(patient),
  idDoPaciente: patient.id,
  perfil: 'PACIENTE',
  isBrasil: true,
  acessoSMB: false,
  hasVelmoraIntegration: false,
  flagIsUbrel: false,
});

export const patientDetails = (patient: Patient): PatientDetails => ({
  id: patient.id,
  nome: patient.name,
  nomeSocial: '',
  email: patient.email,
  usuarioLogin: patient.email,
  sexo: patient.sex,
  dataNascimento: patient.birthDate,
  dataNascimentoFmt: patient.birthDate,
  telefoneCelular: formatPhone(patient.phone),
  urlFoto: '',
  cpf: patient.cpf,
  cpfFmt: formatCpf(patient.cpf),
  ...addressOf(patient),
  pais: 'Brasil',
  clinica: clinicRecord(patient),
  flagAps: patient.hasCareTeam,
  pendenteAtualizacaoDadosCadastrais: false,
  ...moreDetailsOf(patient),
});

export const appointmentRecord = (
  attendance: Attendance,
  platform: Platform,
  origin: string,
): Appointment => {
  const { id, professional, startsAt } = attendance;
  const { stars } = ratingOf(attendance);
  return {
    idAtendimento: id,
    id,
    token: String(id),
    tokenId: String(id),
    dataAtendimento: startsAt,
    dataAtendimentoFmt: formatMoment(startsAt),
    nomeProfissional: professional.name,
    idProfissional: professional.id,
    urlFoto: photoAddress(professional, origin),
    especialidade: professional.specialty,
    especialidadelabel: professional.specialty,
    idEspecialidade: professional.specialtyId,
    tipoProfissional: professional.type,
    idTipoProfissional: professional.type.id,
    flagConsultaConfirmada: outcomeOf(attendance).isConfirmed,
    atendimentoOrquilo: false,
    pagamento: outcomeOf(attendance).pagamento ?? { metodoPagamento: 'CONSULTA_GRATIS' },
    avaliacaoMedico: stars === null ? undefined : { avaliacao: stars },
    qtdAnexosRecentes: newFilesOf(attendance, platform),
    ...(isUnassigned(attendance) && unassigned(id)),
  };
};

/** Fields of an appointment that has no professional yet. */
const unassigned = (id: number): Appointment => ({
  idAtendimento: undefined,
  idPreFila: id,
  nomeProfissional: 'Aguardando definição',
  idProfissional: undefined,
  urlFoto: '',
  especialidade: '',
  especialidadelabel: '',
});

export const maskEmail = (email: string) => email.replace(/^(.)[^@]*/, '$1*****');

export const formatPhone = (digits: string) => digits.replace(/^(\d{2})(\d{5})(\d{4})$/, '($1) $2-$3');

export const formatCpf = (digits: string) => digits.replace(/^(\d{3})(\d{3})(\d{3})(\d{2})$/, '$1.$2.$3-$4');
