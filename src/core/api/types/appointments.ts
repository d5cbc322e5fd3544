import type { ProfessionalType } from './clinic';
import type { Id } from './envelope';
import type { PlatformFile } from './files';
import type { AppointmentPayment } from './payments';

export type Appointment = {
  /** Missing while the booking waits for a professional. Then `idPreFila` identifies the booking. */
  idAtendimento?: Id;
  idPreFila?: Id;
  id?: Id;
  token?: string;
  tokenId?: string;
  /** Time in Brasília: year, month (from 1), day, hour, minute. */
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
  pagamento?: AppointmentPayment;
  avaliacaoMedico?: { avaliacao?: number };
  qtdAnexosRecentes?: number;
};

export type AppointmentDetails = {
  id?: Id;
  idPreFila?: Id;
  token?: string;
  tokenId?: string;
  /** "dd/MM/yyyy HH:mm" */
  dataAgendamento?: string;
  /** "dd/MM/yyyy". In an `Appointment`, the field with this name contains numbers. */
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
  avaliacaoMedico?: { avaliacao?: number };
  desfecho?: string;
  pagamento?: AppointmentPayment;
  anexosPaciente?: PlatformFile[];
  anexosProfissional?: PlatformFile[];
  prescricoes?: { arquivos?: PlatformFile[] }[];
  flagConsultaConfirmada?: boolean;
  /** Added by the app: whether the record comes from the partner's web office. */
  isAppointmentFromOQ?: boolean;
};
