import { type Answer, fieldsOf, type Request } from '../http';
import { newId } from '../ownState';
import type { Platform } from '../platform';
import { digitsOf, matchesSearch } from '../typed';
import { type Account, addNewcomer, type Clinic, type World } from '../world';
import { forEveryone, type Handler, ok, refuse } from './answers';
import { newCode } from './secondFactor';

/** A sign-up that has been started. */
type PreRegistration = { account: Account; code: string; step: 'codeSent' | 'confirmed' | 'done' };

const preRegistrations = new Map<string, PreRegistration>();

/** The health plans and their clinics. Members of a plan without a clinic have to phone before they can sign up. */
const plans = [
  { nome: 'Saúde Total', clinic: 'Clínica Central' },
  { nome: 'Aurora Saúde', clinic: 'Clínica Aurora' },
  { nome: 'Saúde Mais' },
  { nome: 'Saúde & Família' },
  { nome: 'Bem Viver' },
  { nome: 'Vida Plena' },
];
const operators = ['Horizonte Saúde', 'Saúde do Vale', 'Unidos pela Vida', 'Vida em Dia', 'Viva Bem Saúde'];

/** The clinic for patients without a health plan, and the id that the app sends for it. */
const privateClinic = { id: '2', name: 'Clínica Horizonte' };

function clinicOf(world: World, { id, name }: { id?: string; name?: string }): Clinic | undefined {
  const clinics = world.accounts.flatMap(({ patients }) => patients.map(({ clinic }) => clinic));
  return clinics.find((clinic) => clinic.name === name || String(clinic.id) === id);
}

const plansOf = (world: World) =>
  plans.map(({ nome, clinic }, index) => ({
    idClinica: (clinic && clinicOf(world, { name: clinic })?.id) ?? 700 + index,
    nome,
  }));

/** Finds the person who is signing up. Reads a cookie, because some requests contain neither a CPF nor a login. */
export const findNewcomer = (cookie: string | undefined, platform: Platform): Account | null =>
  platform.personOf(/\bnewcomer=(\d+)/.exec(cookie ?? '')?.[1]);

const withNewcomerCookie = (answer: Answer, cpf: string): Answer => ({
  ...answer,
  headers: { 'set-cookie': `newcomer=${cpf}; Path=/api; HttpOnly` },
});

const worldOf = ({ headers }: Request, platform: Platform): World => {
  const account = findNewcomer(headers.cookie, platform);
  return account ? platform.worldOf(account) : (platform.worlds[0] as World);
};

const findAccounts: Handler = ({ headers, body }, platform) => {
  if (!platform.recaptcha.accepts(headers.captcha)) return refuse(400, 'Confirme que você não é um robô.');
  const { cpf } = fieldsOf(body);
  const account = platform.accountOf(cpf);
  return withNewcomerCookie(
    ok({ possuiContasInativas: account?.isActive === false, possuiContasAtivas: account?.isActive === true }),
    digitsOf(cpf),
  );
};

const preRegister: Handler = ({ body }, platform) => {
  const { nome, cpf, telefoneCelular, email, dataNascimento, tipoEnvio } = fieldsOf(body);
  const number = digitsOf(cpf);
  if (!nome || !dataNascimento || number.length !== 11) return refuse(400, 'Confira os seus dados.');
  const account = platform.personOf(number) ?? addNewcomer(platform.worlds[0] as World, number);
  const [id, code] = [String(newId()), newCode()];
  preRegistrations.set(id, { account, code, step: 'codeSent' });
  account.mail.push({ kind: 'signUp', to: String(tipoEnvio === 'SMS' ? telefoneCelular : email), code });
  return withNewcomerCookie(ok({ id }), number);
};

const confirmCode: Handler = ({ body }) => {
  const { idPreCadastro, codigoConfirmacaoCadastro } = fieldsOf(body);
  const registration = preRegistrations.get(String(idPreCadastro));
  if (registration?.code !== codigoConfirmacaoCadastro) return refuse(400, 'Código incorreto.');
  if (registration?.step === 'codeSent') registration.step = 'confirmed';
  return ok({ id: idPreCadastro });
};

/**
 * Whether members of a health plan can sign up by themselves. Requests that name the operator of a plan instead of a
 * clinic are always accepted.
 */
const canSignUp: Handler = (request, platform) => {
  const { idClinica } = fieldsOf(request.body);
  return ok(
    idClinica === undefined || Boolean(clinicOf(worldOf(request, platform), { id: String(idClinica) })),
  );
};

const checkCard: Handler = ({ body }) =>
  digitsOf(fieldsOf(body).carteiraConvenio).length >= 8
    ? ok({ elegivel: true })
    : ok({ elegivel: false }, 'Não encontramos esta carteirinha. Confira o número.');

const findHolder: Handler = ({ params: { clinic, cpf } }, platform) => {
  const holder = platform.accountOf(cpf)?.patients.find((patient) => patient.cpf === cpf);
  const isKnown = holder?.holding === 'TITULAR' && String(holder.clinic.id) === clinic;
  return isKnown ? ok({ id: holder.id, nome: holder.name }) : refuse(404, 'Titular não encontrado.');
};

const register: Handler = ({ body }, platform) => {
  const fields = fieldsOf(body);
  const registration = preRegistrations.get(String(fields.idPreCadastro));
  if (registration?.step === 'done') {
    return refuse(400, 'Esta conta já foi criada. Entre com o seu CPF e a sua senha.');
  }
  if (registration?.step !== 'confirmed') return refuse(400, 'Confirme o código que enviamos.');
  const { account } = registration;
  const password = String(fields.senha ?? '');
  if (password.length < 8 || password !== fields.confirmacaoSenha) return refuse(400, 'Confira a sua senha.');
  const world = platform.worldOf(account);
  const id = String(fields.idClinica);
  const clinic = clinicOf(world, id === privateClinic.id ? { name: privateClinic.name } : { id });
  if (!clinic) return refuse(400, 'Não encontramos o seu plano de saúde.');

  const [first] = account.patients;
  // A patient who already has an account gets the new one as another profile.
  const patient = account.isNew ? first : { ...first, id: newId(), userId: newId() };
  if (patient !== first) account.patients.push(patient);
  const email = String(fields.email);
  Object.assign(patient, {
    name: String(fields.nome),
    email,
    phone: digitsOf(fields.telefoneCelular),
    birthDate: String(fields.dataNascimento),
    holding: fields.idPacienteTitular ? 'DEPENDENTE' : 'TITULAR',
    clinic,
    hasAcceptedTerms: true,
  });
  if (account.isNew) account.login = email.toLowerCase();
  Object.assign(account, { password, isNew: false, isActive: true });
  registration.step = 'done';
  return ok({ id: patient.id });
};

export const routes = forEveryone({
  'POST P/cadastro-paciente/verifica-contas-por-cpf': findAccounts,
  'POST P/cadastro-paciente/pre-cadastro': preRegister,
  'POST P/cadastro-paciente/confirmar-codigo': confirmCode,
  'GET P/cadastro-paciente/listar-planos-disponiveis': (request, platform) =>
    ok(plansOf(worldOf(request, platform))),
  'GET P/cadastro-paciente/listar-operadoras': ({ query }) =>
    ok(
      operators
        .map((nome, index) => ({ id: 801 + index, nome }))
        .filter(({ nome }) => matchesSearch(query.get('nome'), nome)),
    ),
  'POST P/cadastro-paciente/valida-prosseguimento-cadastro': canSignUp,
  'POST P/cadastro-paciente/verifica-elegibilidade': checkCard,
  'GET P/cadastro-paciente/validar-titular-cadastrado/:clinic/:cpf': findHolder,
  'GET P/cadastro-paciente/obter-termo/:clinic': ({ origin }) => ok(`${origin}/documents/terms-of-use.pdf`),
  'POST P/cadastro-paciente': register,
});
