import type { Patient } from '../world';

/** The records that describe a patient to the app, in the platform's own words. */

export const clinicRecord = ({ clinic }: Patient) => ({
  id: clinic.id,
  nome: clinic.name,
  produto: clinic.product,
});

export const patientRecord = (patient: Patient) => ({
  id: patient.id,
  nome: patient.name,
  nomeSocial: patient.socialName,
  cpf: patient.cpf,
  email: patient.email,
  emailDescaracterizado: maskEmail(patient.email),
  telefoneCelular: patient.phone.replace(/^(\d{2})(\d{5})(\d{4})$/, '($1) $2-$3'),
  telefoneCelularSemFormatacao: patient.phone,
  dataNascimento: patient.birthDate,
  titularidade: patient.holding,
  clinica: clinicRecord(patient),
});

export const userRecord = (patient: Patient) => ({
  id: patient.userId,
  nome: patient.name,
  login: patient.email,
  origin: 'VELMORA',
  urlFoto: '',
  clinica: clinicRecord(patient),
  paciente: patientRecord(patient),
});

export const chosenProfile = (patient: Patient) => ({
  ...userRecord(patient),
  idDoPaciente: patient.id,
  perfil: 'PACIENTE',
  isBrasil: true,
  acessoSMB: false,
  hasVelmoraIntegration: false,
  flagIsUbrel: false,
});

const maskEmail = (email: string) => email.replace(/^(.)[^@]*/, '$1*****');
