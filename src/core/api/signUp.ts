import { digitsOf } from '@/core/format/digitsOf';
import { type Answer, type Failure, isOutage, noAnswer, type Unanswered, type Unauthorized } from './answer';
import { path } from './path';
import { plainPatientApi } from './plainClients';
import type { Id } from './types';

/** The data of a new patient. CPF, phone number and birth date keep the punctuation that the patient has typed. */
export type NewPatient = {
  name: string;
  cpf: string;
  birthday: string;
  contacts: { email: string; phone: string };
};

/**
 * The platform agrees if the answer has an `object`, whatever its status is. "outage": the server has failed, which is
 * no refusal.
 */
type Verdict<T> =
  { kind: 'yes'; object: T } | { kind: 'refused' | 'outage'; msg?: string } | Unauthorized | Unanswered;

function verdictOf<T>(answer: Answer<T>): Verdict<T> {
  if (answer.kind === 'unanswered' || answer.kind === 'unauthorized') return answer;
  if (isOutage(answer)) return { kind: 'outage', msg: answer.msg };
  const object = answer.object as T | null;
  return object ? { kind: 'yes', object } : { kind: 'refused', msg: answer.msg };
}

const identityOf = ({ name, cpf, birthday, contacts }: NewPatient) => ({
  nome: name,
  cpf,
  telefoneCelular: contacts.phone,
  email: contacts.email,
  dataNascimento: birthday,
});

/** Whether there are accounts with this CPF. Without an answer, the app assumes that there are none. */
export async function findAccounts(cpf: string, captcha: string): Promise<'inactive' | 'active' | 'none'> {
  const answer = verdictOf(
    await plainPatientApi.post<{ possuiContasInativas?: boolean; possuiContasAtivas?: boolean }>(
      '/cadastro-paciente/verifica-contas-por-cpf',
      { cpf },
      { headers: { captcha } },
    ),
  );
  if (answer.kind !== 'yes') return 'none';
  if (answer.object.possuiContasInativas) return 'inactive';
  return answer.object.possuiContasAtivas ? 'active' : 'none';
}

export type Channel = 'SMS' | 'EMAIL';

/** Registers the data of a new patient under an id, and sends the patient a code. */
export async function sendSignUpCode(
  patient: NewPatient,
  channel: Channel,
): Promise<{ kind: 'sent'; id: Id } | Failure> {
  const answer = await plainPatientApi.post<{ id?: Id }>('/cadastro-paciente/pre-cadastro', {
    ...identityOf(patient),
    tipoEnvio: channel,
  });
  const id = 'object' in answer && (answer.object as { id?: Id } | null)?.id;
  if (id) return { kind: 'sent', id };
  return answer.kind === 'accepted' ? { ...answer, kind: 'refused' } : answer;
}

export const checkSignUpCode = async (id: Id, code: string) =>
  verdictOf(
    await plainPatientApi.post('/cadastro-paciente/confirmar-codigo', {
      idPreCadastro: id,
      codigoConfirmacaoCadastro: code.toUpperCase(),
    }),
  );

export type HealthPlan = { idClinica: Id; nome?: string };

/** The health plans whose members can create an account. */
export const listPlans = () =>
  plainPatientApi.get<HealthPlan[]>('/cadastro-paciente/listar-planos-disponiveis');

/** A refused search is treated as no answer, because it does not mean that nothing was found. */
export async function findOperators(name: string): Promise<Answer<{ id: Id; nome?: string }[]>> {
  const answer = await plainPatientApi.get<{ id: Id; nome?: string }[]>(
    path`/cadastro-paciente/listar-operadoras?nome=${name}`,
    { judge: 'list' },
  );
  return answer.kind === 'accepted' && answer.object ? answer : noAnswer;
}

/**
 * Whether the patient can go on with a health plan. `nomeOperadora` reports the operator of a plan that is missing in
 * the list.
 */
export const checkPlan = async (
  id: Id,
  patient: NewPatient,
  plan: { idClinica: Id } | { nomeOperadora?: string },
) =>
  verdictOf(
    await plainPatientApi.post('/cadastro-paciente/valida-prosseguimento-cadastro', {
      idPreCadastro: id,
      ...identityOf(patient),
      ...plan,
    }),
  );

/** Whether the health plan knows the patient and the number of the card. */
export async function checkPlanCard(
  { name, cpf, birthday }: NewPatient,
  card: string,
  clinicId: Id,
): Promise<Verdict<unknown>> {
  const answer = await plainPatientApi.post<{ elegivel?: boolean }>(
    '/cadastro-paciente/verifica-elegibilidade',
    {
      nome: name,
      cpf,
      carteiraConvenio: card,
      dataNascimento: birthday,
      idClinica: clinicId,
    },
  );
  const verdict = verdictOf(answer);
  if (verdict.kind !== 'yes' || verdict.object.elegivel === true) return verdict;
  return { kind: 'refused', msg: 'msg' in answer ? answer.msg : undefined };
}

/** The holder of a health plan, found among the patients of its clinic. */
export const findHolder = async (clinicId: Id, cpf: string) =>
  verdictOf(
    await plainPatientApi.get<{ id?: Id; nome?: string }>(
      path`/cadastro-paciente/validar-titular-cadastrado/${clinicId}/${digitsOf(cpf)}`,
    ),
  );

/** The address of the clinic's terms of use. */
export const readClinicTerms = async (clinicId: Id) =>
  verdictOf(await plainPatientApi.get<string>(path`/cadastro-paciente/obter-termo/${clinicId}`));

type Registration = NewPatient & {
  /** Id of the data that the patient's code has confirmed. */
  id: Id;
  clinicId: Id;
  healthInsuranceNumber: string;
  titularData: { id?: Id };
};

export const register = async (
  patient: Registration,
  { password, confirmation }: { password: string; confirmation: string },
) =>
  verdictOf(
    await plainPatientApi.post('/cadastro-paciente', {
      idPreCadastro: patient.id,
      nome: patient.name,
      cpf: patient.cpf,
      email: patient.contacts.email,
      telefoneCelular: patient.contacts.phone,
      dataNascimento: patient.birthday,
      idClinica: patient.clinicId,
      carteirinha: patient.healthInsuranceNumber,
      senha: password,
      idPacienteTitular: patient.titularData.id,
      confirmacaoSenha: confirmation,
    }),
  );
