import { decided, type Unanswered, type Unauthorized } from './answer';
import { apiBaseURL, patientApi } from './client';
import { deviceSystem } from './device';
import { path } from './path';
import type { Id } from './types';

type AdmissionAnswer = { kind: 'admitted' | 'needsToken' } | Unauthorized | Unanswered;

/** Whether the patient may join the call at once or has to type the insurer's token first. */
export async function checkAdmission(attendanceId: Id, token?: string): Promise<AdmissionAnswer> {
  const answer = decided(
    await apiBaseURL.get<unknown>(
      path`/integration/app-empresa-externa/elegibilidade/atendimento/${attendanceId}/token`,
      { token },
    ),
  );
  if (answer.kind === 'unauthorized' || answer.kind === 'unanswered') return answer;
  return { kind: answer.object ? 'admitted' : 'needsToken' };
}

type AuthorizationRequest = {
  attendanceId?: Id;
  professionalId?: Id;
  /** What the patient typed. */
  authorization: string;
  /** "DD/MM/YYYY HH:mm", now, in UTC */
  dateTime: string;
};

type Eligibility = { elegivel?: boolean; dadosAutorizacao?: { authorized?: boolean } | null };

type AuthorizationAnswer = { kind: 'authorized' | 'wrong' } | Unauthorized | Unanswered;

/** Whether the insurer's token opens the call. */
export async function checkAuthorization(
  request: AuthorizationRequest,
  token?: string,
): Promise<AuthorizationAnswer> {
  const answer = decided(
    await apiBaseURL.post<Eligibility>(
      '/integration/app-empresa-externa/elegibilidade/chamada/validar-token',
      {
        dataHoraAgendamento: request.dateTime,
        idAtendimento: request.attendanceId,
        idProfissional: request.professionalId,
        tokenAutorizacaoExterno: request.authorization,
      },
      { token },
    ),
  );
  if (answer.kind === 'unauthorized' || answer.kind === 'unanswered') return answer;
  const { elegivel, dadosAutorizacao } = (answer.object ?? {}) as Eligibility;
  return { kind: elegivel === true && dadosAutorizacao?.authorized === true ? 'authorized' : 'wrong' };
}

type CallMetric = {
  ringCount: number;
  /** The attendance, or the call where only that is known. */
  id: Id;
  status?: string;
  /** The device's model name. */
  device: string | null;
  position?: { latitude: number; longitude: number } | null;
};

/** Tells the platform how a call reached the patient. Nobody waits for the answer. */
export const callMetrics = ({ ringCount, id, status, device, position }: CallMetric, token?: string) =>
  patientApi.post(
    path`/atendimento/chamada/${id}/metrica`,
    {
      quantidadeAlertasChamada: ringCount,
      abaPlataformaEmSegundoPlano: true,
      status,
      plataforma: 'APP',
      dispositivo: device,
      sistemaOperacional: deviceSystem,
      geolocalizacao: { latitude: position?.latitude ?? null, longitude: position?.longitude ?? null },
    },
    { token },
  );
