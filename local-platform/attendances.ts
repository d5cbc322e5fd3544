import type { AppointmentPayment, CallRecord, PlatformFile, QueueEntry } from '@/core/api/types';
import { newId, ownState } from './ownState';
import type { Push } from './push';
import { isWithin, type Realtime } from './realtime/database';
import { newToken, type Session } from './sessions';
import type { Moment, Patient, Professional } from './world';
import { brasiliaNow, formatMoment, momentIn } from './world/moment';
import { photoAddress, professionalFor } from './world/professionals';

/** One consultation of a patient, from the queue or the booking to the rating. */
export type Attendance = {
  id: number;
  kind: 'immediate' | 'scheduled';
  stage: 'open' | 'finished' | 'cancelled';
  professional: Professional;
  /** When a booking without a chosen professional gets one (ms since 1970). */
  assignedAt?: number;
  startsAt: Moment;
  /** The patient's triage, by section. */
  triage?: Record<string, object | undefined>;
  /** Null if nothing had to be paid. Missing for consultations that exist from the start. */
  payment?: AppointmentPayment | null;
};

/** The patient's consultations. Only "one" starts with some: many in the past, one today and one next week. */
export const attendancesOf = ownState(({ accountName }: Patient): Attendance[] => {
  if (accountName !== 'one') return [];
  const booked = (typeId: string, startsAt: Moment, stage: Attendance['stage'] = 'open'): Attendance => ({
    id: newId(),
    kind: 'scheduled',
    stage,
    professional: professionalFor(typeId),
    startsAt,
  });
  const types = ['MEDICO', 'NUTRICIONISTA', 'PSICOLOGO'];
  const past = Array.from({ length: 40 }, (_, index) =>
    booked(
      types[index % 3] ?? '',
      momentIn(-30 * (index + 1), 9 + (index % 8)),
      index % 8 ? 'finished' : 'cancelled',
    ),
  );
  return [
    ...past,
    booked('PSICOLOGO', momentIn(-1, 10, 30), 'finished'),
    booked('MEDICO', momentIn(0, 15)),
    booked('NUTRICIONISTA', momentIn(7, 9)),
  ];
});

/** Whether a booking still waits for a professional. */
export const isUnassigned = ({ assignedAt = 0 }: Attendance) => Date.now() < assignedAt;

export const findAttendance = (patient: Patient, id: unknown) =>
  attendancesOf(patient).find((attendance) => String(attendance.id) === String(id));

/** Changes of appointments by others, which the home screen announces. */
export const changesOf = ownState((_: Patient) => ({ consultaCancelada: false, consultaReagendada: false }));

/** The actions of a professional in an open attendance. */
export const steps = ['start', 'late', 'call', 'callAgain', 'end', 'cancel', 'miss'] as const;
export type Step = (typeof steps)[number];

type OpenAttendance = Session & { attendance: Attendance; callToken: string; timer?: NodeJS.Timeout };

/** The position in the queue at which every patient starts. */
const firstPlace = 3;
/** How long (ms) the automatic professional waits before each step. */
const stepDelay = 2000;
/** How long (ms) a closed attendance stays in the realtime database, so that the app can read how it ended. */
const cleanupDelay = 10_000;

/** Path of the node that counts the patient's missed calls. */
const noShowPath = ({ clinic, id }: Patient) => `noshow/${clinic.id}/${id}`;

/**
 * Open consultations and their nodes in the realtime database. Plays the professional until a person takes over
 * on /professional.
 */
export class Attendances {
  private readonly open = new Map<number, OpenAttendance>();
  private readonly endedCalls = new Set<string>();

  constructor(
    private readonly realtime: Realtime,
    private readonly push: Push,
    private readonly origin: string,
  ) {}

  /** Newest first. */
  list() {
    return [...this.open.values()]
      .reverse()
      .map(({ account, attendance: { id, kind, professional, stage, triage }, patient }) => ({
        id,
        kind,
        patient: `${patient.name} (${account.login})`,
        professional: professional.name,
        status: String(this.realtime.get(`${this.pathOf(id)}/filaAtendimento/status`) ?? ''),
        isCalled: stage === 'open' && this.realtime.get(`${this.pathOf(id)}/chamada`) !== null,
        triage,
        files: Object.values(this.realtime.get(`${this.pathOf(id)}/filaAtendimento/anexos`) ?? {}),
      }));
  }

  /** Puts a patient into the queue. Null if the patient is waiting already. */
  enterQueue(session: Session, typeId: string, payment: AppointmentPayment | null = null): Attendance | null {
    for (const { attendance, patient, timer } of this.open.values()) {
      if (patient !== session.patient || attendance.kind !== 'immediate') continue;
      if (attendance.stage === 'open') return null;
      clearTimeout(timer);
      this.open.delete(attendance.id);
    }
    const attendance: Attendance = {
      id: newId(),
      kind: 'immediate',
      stage: 'open',
      professional: professionalFor(typeId),
      startsAt: brasiliaNow(),
      payment,
    };
    attendancesOf(session.patient).push(attendance);
    this.add(session, attendance);
    this.realtime.set(noShowPath(session.patient), null);
    const place = { posicaoFila: firstPlace, tempoEstimado: 5, tempoMinimoEspera: 1, tempoMaximoEspera: 5 };
    this.realtime.set(this.pathOf(attendance.id), {
      filaAtendimento: { ...this.entryOf(attendance), ...place },
    });
    this.wait(attendance.id, () => this.moveUp(attendance.id, firstPlace - 1));
    return attendance;
  }

  /** Publishes today's booked attendance in the realtime database. */
  announce(session: Session, attendance: Attendance): void {
    this.add(session, attendance);
    this.write(attendance.id, 'filaAtendimento', {
      ...this.entryOf(attendance),
      statusAgendamento: 'AGENDADO',
      dataHoraAgendada: `${formatMoment(attendance.startsAt)}:00`,
    });
  }

  /** Takes a step of the professional. Returns false if there is no such open attendance. */
  take(id: number, step: Step): boolean {
    const open = this.open.get(id);
    if (open?.attendance.stage !== 'open') return false;
    clearTimeout(open.timer);
    const { professional, kind } = open.attendance;
    if (step === 'start') {
      this.setStatus(id, 'ATENDIMENTO_INICIADO', {
        idProfissional: professional.id,
        nomeProfissional: professional.name,
        fotoProfissional: photoAddress(professional, this.origin),
        sexoProfissional: professional.sex,
        ...(kind === 'scheduled' && { statusAgendamento: 'INICIANDO_CONSULTA' }),
      });
    }
    if (step === 'late') {
      // In the queue, an estimated time of -1 means that the professional is late.
      if (kind === 'immediate') this.write(id, 'filaAtendimento/tempoEstimado', -1);
      else this.setStatus(id, 'ATENDIMENTO_INICIADO', { statusAgendamento: 'ATRASADO_MEDICO_NOTIFICADO' });
    }
    if (step === 'call') this.startCall(open, 'CHAMADA_INICIADA');
    if (step === 'callAgain') this.startCall(open, 'CHAMADA_REINICIADA');
    if (step === 'end') this.close(open, 'finished', 'CHAMADA_ENCERRADA');
    if (step === 'cancel') {
      changesOf(open.patient).consultaCancelada = kind === 'scheduled';
      this.close(open, 'cancelled', 'ATENDIMENTO_CANCELADO_PELO_MEDICO');
    }
    if (step === 'miss') {
      const path = noShowPath(open.patient);
      const { quantidadeNoShow = 0 } = (this.realtime.get(path) ?? {}) as { quantidadeNoShow?: number };
      this.realtime.set(path, {
        quantidadeNoShow: quantidadeNoShow + 1,
        dataNoShow: Date.now(),
        dataNoShowFormatada: `${formatMoment(brasiliaNow())}:00`,
      });
      this.close(open, 'cancelled', 'ATENDIMENTO_CANCELADO_POR_ATRASO');
    }
    return true;
  }

  cancelByPatient(attendance: Attendance): void {
    attendance.stage = 'cancelled';
    const open = this.open.get(attendance.id);
    if (open) this.close(open, 'cancelled', 'ATENDIMENTO_CANCELADO_PELO_PACIENTE');
  }

  /** Marks the call as active once the patient has joined. Only the call's own node changes, not the queue entry. */
  markCallActive(callToken: string): void {
    const open = this.ofCall(callToken);
    if (open?.attendance.stage !== 'open') return;
    // With a space, unlike all other statuses.
    this.write(open.attendance.id, 'chamada/statusFila', 'CHAMADA ATIVA');
  }

  /** Ends the call for both sides. */
  leaveCall(callToken: string): boolean {
    const open = this.ofCall(callToken);
    return open ? this.take(open.attendance.id, 'end') : false;
  }

  ofCall(callToken: string): OpenAttendance | undefined {
    return [...this.open.values()].find((each) => each.callToken === callToken);
  }

  /** Whether a call has ended, however long ago. Undefined for an unknown token. */
  hasEnded(callToken: string): boolean | undefined {
    return this.endedCalls.has(callToken) || (this.ofCall(callToken) ? false : undefined);
  }

  /** Gives the professional's place to a person. The automatic professional stops acting in this attendance. */
  takeOver(id: number): { call: string; name: string } | null {
    const open = this.open.get(id);
    if (!open) return null;
    clearTimeout(open.timer);
    return { call: open.callToken, name: open.attendance.professional.name };
  }

  /** Shows a file to both sides of the call. */
  attach(id: number, file: PlatformFile): boolean {
    if (this.open.get(id)?.attendance.stage !== 'open') return false;
    this.write(id, `filaAtendimento/anexos/${file.idAnexo}`, file);
    return true;
  }

  detach(id: number, fileId: string): void {
    if (this.open.has(id)) this.write(id, `filaAtendimento/anexos/${fileId}`, null);
  }

  /** Whether the automatic professional answers this call. */
  isAutomatic(callToken: string): boolean {
    const { account, attendance } = this.ofCall(callToken) ?? {};
    return attendance?.stage === 'open' && account?.hasAutoplay === true;
  }

  /**
   * Forgets the attendances whose nodes a control request writes, so that the automatic professional
   * changes nothing there.
   */
  release(path: string): void {
    for (const [id, { timer }] of this.open) {
      const own = this.pathOf(id);
      if (!isWithin(own, path) && !isWithin(path, own)) continue;
      clearTimeout(timer);
      this.open.delete(id);
    }
  }

  stop(): void {
    for (const { timer } of this.open.values()) clearTimeout(timer);
  }

  private moveUp(id: number, place: number): void {
    if (place > 0) {
      this.write(id, 'filaAtendimento/posicaoFila', place);
      this.wait(id, () => this.moveUp(id, place - 1));
      return;
    }
    this.take(id, 'start');
    this.wait(id, () => this.take(id, 'call'));
  }

  private wait(id: number, next: () => void): void {
    const open = this.open.get(id);
    if (!open) return;
    open.timer = setTimeout(() => (open.account.hasAutoplay ? next() : this.wait(id, next)), stepDelay);
  }

  private startCall({ account, attendance, callToken, patient }: OpenAttendance, status: string): void {
    const { id, professional } = attendance;
    const room = JSON.stringify({ roomUrl: `${this.origin}/room/${callToken}` });
    const call: CallRecord = {
      statusFila: status,
      idAtendimento: id,
      idChamada: id,
      tokenChamada: callToken,
      tipoMeeting: patient.clinic.meeting,
      // The address of the room is inside a token in the URL, as on the platform. "e30" is an empty header, and there
      // is no signature.
      zoomMeetingUrl: `${this.origin}/e30.${Buffer.from(room).toString('base64url')}.`,
      idProfissional: professional.id,
      nomeProfissional: professional.name,
      urlFoto: photoAddress(professional, this.origin),
      registroProfissional: professional.registration,
      sexo: professional.sex,
      idEspecialidade: professional.type.id,
      nomeEspecialidade: professional.type.descricao,
    };
    this.write(id, 'chamada', call);
    this.setStatus(id, status);
    this.push.notify(account, {
      status: 'CHAMADA_ATIVA',
      idAtendimento: String(id),
      idProfissional: String(professional.id),
      nomeProfissional: professional.name,
      urlFoto: photoAddress(professional, this.origin),
      registroProfissional: professional.registration,
      sexoProfissional: professional.sex,
      tokenChamada: callToken,
      tipoMeeting: patient.clinic.meeting,
      zoomMeetingUrl: String(call.zoomMeetingUrl),
      dadosUsuario: JSON.stringify({ id: patient.userId, paciente: { id: patient.id } }),
    });
  }

  private close(open: OpenAttendance, stage: Attendance['stage'], status: string): void {
    const { id } = open.attendance;
    clearTimeout(open.timer);
    open.attendance.stage = stage;
    this.endedCalls.add(open.callToken);
    if (this.realtime.get(`${this.pathOf(id)}/chamada`)) {
      this.write(id, 'chamada/statusFila', status);
      this.push.notify(open.account, { chamadaEncerrada: 'true', idAtendimento: String(id) });
    }
    this.setStatus(id, status);
    open.timer = setTimeout(() => {
      this.realtime.set(this.pathOf(id), null);
      this.open.delete(id);
    }, cleanupDelay);
  }

  private add(session: Session, attendance: Attendance): void {
    this.open.set(attendance.id, { ...session, attendance, callToken: newToken() });
  }

  private entryOf({ id, professional: { type }, payment }: Attendance): QueueEntry {
    return {
      status: 'AGUARDANDO_ATENDIMENTO',
      idAtendimento: id,
      idProtocolo: id,
      tipoProfissional: type.descricao,
      idTipoProfissional: type.id,
      metodoPagamento: payment?.metodoPagamento ?? 'CONSULTA_GRATIS',
    };
  }

  private setStatus(id: number, status: string, fields: QueueEntry = {}): void {
    const path = `${this.pathOf(id)}/filaAtendimento`;
    this.realtime.set(path, { ...(this.realtime.get(path) as QueueEntry), ...fields, status });
  }

  private write(id: number, child: string, value: unknown): void {
    this.realtime.set(`${this.pathOf(id)}/${child}`, value);
  }

  private pathOf(id: number): string {
    const open = this.open.get(id);
    if (!open) return '';
    const { patient, attendance } = open;
    return attendance.kind === 'immediate'
      ? `filaAtendimento/${patient.clinic.id}/imediato/${patient.id}`
      : `filaAtendimento/${patient.clinic.id}/agendado/${patient.id}/${id}`;
  }
}
