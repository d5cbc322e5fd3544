import axios from 'axios';
import { apiVonage } from './addresses';
import { apiBaseURL, patientApi } from './client';
import { path } from './path';
import type { AttachmentItem, Id } from './types';

export type VideoCredentials = { sessionId: string; token: string };

/** The video-integration server knows no sessions of the platform, and takes none of its headers. */
async function askVideoServer(address: string): Promise<unknown> {
  try {
    return (await axios.get(apiVonage + address, { timeout: 15_000 })).data;
  } catch {
    return undefined;
  }
}

/** What lets the patient into the call; undefined while the server does not give it. */
export async function getCredentials(callId: Id, userId?: Id): Promise<VideoCredentials | undefined> {
  const user = userId === undefined ? '' : `?idUsuario=${encodeURIComponent(userId)}`;
  const answer = await askVideoServer(`${path`/acessos/${callId}`}${user}`);
  const { sessionId, tokenParticipante } = (answer ?? {}) as Record<string, string | undefined>;
  return sessionId && tokenParticipante ? { sessionId, token: tokenParticipante } : undefined;
}

/** A network that wants a sign-in answers every request with a page of its own. */
const isPage = (answer: unknown) => typeof answer === 'string' && answer.trimStart().startsWith('<');

/** Whether the server says that the call is over. No answer says nothing. */
export async function hasCallEnded(callId: Id): Promise<boolean> {
  const answer = await askVideoServer(path`/status/${callId}`);
  return Boolean(answer) && !isPage(answer);
}

type GuestLink = { link: string } | { link?: undefined; msg?: string };

/** A link with which somebody else can join the call. */
export async function getGuestLink(sessionId: string, guest: string, token?: string): Promise<GuestLink> {
  const answer = await apiBaseURL.get<string>(path`/chamada/compartilhar/link/${sessionId}/${guest}/true`, {
    token,
    judge: 'http',
  });
  if ('object' in answer && typeof answer.object === 'string' && answer.object)
    return { link: answer.object };
  return { msg: 'msg' in answer ? answer.msg : undefined };
}

type CallFile = Pick<AttachmentItem, 'idAnexo' | 'conteudoBase64' | 'nomeExtensao' | 'uri'>;

/** Shows a file to the professional, during the consultation. */
export async function sendCallFile(
  attendanceId: Id,
  { idAnexo, conteudoBase64, nomeExtensao, uri }: CallFile,
  legenda: string,
  token?: string,
): Promise<'sent' | 'refused' | 'unanswered'> {
  const answer = await patientApi.post(
    path`/atendimento/upload/anexo/${attendanceId}`,
    { idAnexo, conteudoBase64, legenda, nomeExtensao, urlDownload: '', uri },
    { token, timeLimit: 120_000 },
  );
  if (answer.kind === 'accepted') return 'sent';
  return answer.kind === 'refused' ? 'refused' : 'unanswered';
}
