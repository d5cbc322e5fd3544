import { patientApi } from './client';
import { path } from './path';
import type { AttachmentItem, Id } from './types';

/** Opens a triage for a consultation with the professional type; its files and answers name it by its id. */
export const createTriage = (professionalType: string, token?: string) =>
  patientApi.post<{ id: Id }>(path`/triagem/${professionalType}`, {}, { token });

/** A bad network takes minutes for the largest file. */
const uploadTime = 300_000;

export async function uploadTriageFile(
  triageToken: string,
  { loading, ...file }: AttachmentItem,
  { token, signal }: { token?: string; signal?: AbortSignal },
): Promise<'sent' | 'failed'> {
  const answer = await patientApi.post<unknown>(path`/triagem/upload-anexo/${triageToken}`, file, {
    token,
    signal,
    timeLimit: uploadTime,
  });
  return answer.kind === 'accepted' && answer.object ? 'sent' : 'failed';
}

export const removeTriageFile = (triageToken: string, fileId: Id, token?: string) =>
  patientApi.delete<unknown>(path`/triagem/${triageToken}/anexo/excluir/${fileId}`, { token });
