import { judgedByObject, outageAsNoAnswer } from './answer';
import { patientApi } from './client';
import type { Id, LabExam, LabIntegrationStatus, PartnerLab } from './types';

const root = '/exames-laboratoriais/lirta';

/** The state of the patient's connection to the laboratories. */
export const readLabStatus = (token?: string) =>
  patientApi.get<{ status?: LabIntegrationStatus }>(`${root}/status-integracao/`, { token });

/** The laboratories that can be connected. Undefined if they cannot be loaded. */
export async function listPartnerLabs(token?: string): Promise<PartnerLab[] | undefined> {
  const answer = await patientApi.get<PartnerLab[]>(`${root}/lab`, { token });
  // The list counts even if the status in the envelope reports an error. The same holds for the exams below.
  return 'object' in answer && Array.isArray(answer.object) ? answer.object : undefined;
}

/** The patient's results. Empty if none has been released, undefined if they cannot be loaded. */
export async function listLabExams(token?: string): Promise<LabExam[] | undefined> {
  const answer = outageAsNoAnswer(
    await patientApi.get<LabExam[]>(`${root}/exames/`, { token, judge: 'list' }),
  );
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

/** Connects the patient's account at the laboratories. */
export const connectLabs = async (request: LabConnectRequest, token?: string) =>
  judgedByObject(await patientApi.post(`${root}/connect`, request, { token }));

/** Sends the password of the patient's laboratory account to their phone and e-mail address. */
export const recoverLabPassword = (token?: string) =>
  patientApi.post(`${root}/recuperar-senha`, {}, { token });
