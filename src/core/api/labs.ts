import { decided, judgedByObject } from './answer';
import { patientApi } from './client';
import type { Id, LabExam, LabIntegrationStatus, PartnerLab } from './types';

const root = '/exames-laboratoriais/lirta';

/** How far the patient's account at the laboratories is connected. */
export const readLabStatus = (token?: string) =>
  patientApi.get<{ status?: LabIntegrationStatus }>(`${root}/status-integracao/`, { token });

/** The laboratories that can be connected. Undefined: they did not come. */
export async function listPartnerLabs(token?: string): Promise<PartnerLab[] | undefined> {
  const answer = await patientApi.get<PartnerLab[]>(`${root}/lab`, { token });
  // The platform's own status says nothing of this list, nor of the next one.
  return 'object' in answer && Array.isArray(answer.object) ? answer.object : undefined;
}

/** Her results. An empty list: none has been released. Undefined: they could not be had. */
export async function listLabExams(token?: string): Promise<LabExam[] | undefined> {
  const answer = decided(await patientApi.get<LabExam[]>(`${root}/exames/`, { token }));
  if (!('object' in answer)) return undefined;
  return Array.isArray(answer.object) ? answer.object : [];
}

export type LabConnectRequest = {
  idpaciente: Id;
  dataNascimento: string;
  passwd: string;
  labList: string[];
  cpf: string;
};

/** Connects her account at the laboratories. */
export const connectLabs = async (request: LabConnectRequest, token?: string) =>
  judgedByObject(await patientApi.post(`${root}/connect`, request, { token }));

/** Sends the password of her account at the laboratories to her phone and address. */
export const recoverLabPassword = (token?: string) =>
  patientApi.post(`${root}/recuperar-senha`, {}, { token });
