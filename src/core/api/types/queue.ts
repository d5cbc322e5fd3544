import type { Id } from './envelope';
import type { PlatformFile } from './files';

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
  /** In minutes. -1 if the professional is late. */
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

/** One booked attendance of the patient. */
export type ScheduledQueueEntry = { chamada?: CallRecord; filaAtendimento?: QueueEntry };

/** A node of the realtime database as [key, value] pairs. Whole-number keys come first. */
export type QueueList<Value> = [key: string, value: Value][];

export type ImmediateQueueList = QueueList<CallRecord | QueueEntry>;
export type ScheduledQueueList = QueueList<ScheduledQueueEntry>;

export type AttachmentSummary = {
  qtdAttachments: number;
  attendanceId: Id;
  nomeProfissional?: string;
  dataHoraAtendimento?: string;
};
