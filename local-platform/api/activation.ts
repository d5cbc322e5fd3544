/*
 * Simulates the activation of accounts that a clinic has already registered: finding clinics by
 * CPF, correcting contact data, choosing a password, sending and checking codes, and accepting
 * terms. Handlers work on registrations built from an account's patients, reached by the token in
 * the path or by the patient's id in the body. Steps leave results on the registration for later
 * ones: a dependant's password and own-account choice wait there until the dependant is activated.
 * Accepting the terms is what makes the account itself active.
 */
import { randomInt } from 'node:crypto';
import type { ActivationClinic, ActivationDependent, ActivationUserData } from '@/core/api/types';
import { type Answer, fieldsOf, type Request } from '../http';
import { ownState } from '../ownState';
import type { Platform } from '../platform';
import { newToken } from '../sessions';
import { digitsOf } from '../typed';
import type { Account, Patient } from '../world';
import { forEveryone, type Handler, ok, refuse } from './answers';
import { formatCpf, formatPhone } from './records';

/** A clinic's record of a registered patient. */
type Registration = {
  /**
   * The account's own patient object and not a copy, so a phone or CPF corrected during activation
   * changes the account's patient too.
   */
  patient: Patient;
  token: string;
  /**
   * Starts with the account's state, then changes separately, so one dependant can be active while
   * another still waits.
   */
  isActive: boolean;
  /**
   * Kept apart from `patient.email`. Codes sent by e-mail go to this address, and an empty one
   * means there is nowhere to send them.
   */
  email: string;
  motherName: string | null;
  cns: string;
  /** Whether a dependant will sign in with their own account. */
  hasOwnAccount: boolean;
  /**
   * Filled only for dependants. A holder's password is written straight to the account.
   */
  password: string;
  /**
   * The latest code, whichever channel sent it. Empty until the first one is sent, and replaced by
   * each new one.
   */
  code: string;
};

/** How each clinic can send codes. Clinics that are not listed send none. */
const channels: Record<string, Pick<ActivationClinic, 'flagPermiteSms' | 'flagPermiteEmail'>> = {
  'Clínica Central': { flagPermiteSms: false, flagPermiteEmail: true },
  'Clínica Horizonte': { flagPermiteSms: true, flagPermiteEmail: true },
};
/**
 * With both flags false, `correctData` checks neither the e-mail nor the phone.
 */
const noChannel = { flagPermiteSms: false, flagPermiteEmail: false };

/** The registrations of an account. Empty if no clinic has registered the person. */
const registrationsOf = ownState((account: Account) =>
  (account.isNew ? [] : account.patients).map(
    (patient): Registration => ({
      patient,
      token: newToken(),
      isActive: account.isActive,
      // Eduardo's clinic has no e-mail address for him.
      email: account.name === 'inactive' ? '' : patient.email,
      motherName: null,
      cns: '',
      hasOwnAccount: false,
      password: '',
      code: '',
    }),
  ),
);

/**
 * Any other `holding` makes the patient a dependant in the code below.
 */
const isHolder = ({ patient }: Registration) => patient.holding === 'TITULAR';

/** Whether the clinic has registered the patient, but the account is not active yet. */
export const awaitsActivation = (account: Account, patient: Patient) =>
  registrationsOf(account).some((each) => each.patient === patient && !each.isActive);

/**
 * A registration has no link back to its account, so the two travel together.
 */
type Found = { account: Account; registration: Registration };

/**
 * Stops at the first match across all worlds, so `matches` should fit a single registration.
 */
function find(platform: Platform, matches: (registration: Registration) => boolean): Found | null {
  for (const account of platform.worlds.flatMap(({ accounts }) => accounts)) {
    const registration = registrationsOf(account).find(matches);
    if (registration) return { account, registration };
  }
  return null;
}

/**
 * Both ids are compared as text, because a body may carry the id as a number or as a string.
 */
const ofPatient = (platform: Platform, id: unknown) =>
  find(platform, ({ patient }) => String(patient.id) === String(id));

/** The account being activated, found by the token in the path or the patient's id in the body. */
export function findActivating({ path, body }: Request, platform: Platform): Account | null {
  // Comparing whole segments finds the token wherever it stands in the path.
  const segments = path.split('/');
  const { pacienteId, idPaciente } = fieldsOf(body);
  // The token takes precedence. The id in the body is tried only when no segment is a known token,
  // and `idPaciente` only when `pacienteId` is null or missing.
  const found =
    find(platform, ({ token }) => segments.includes(token)) ?? ofPatient(platform, pacienteId ?? idPaciente);
  return found?.account ?? null;
}

/**
 * A clinic without an entry in `channels` gets both flags false and no terms document. `ok` then
 * turns the undefined `urlTermo` into null, so the field is still present in the answer.
 */
const clinicRecord = ({ patient }: Registration, origin: string): ActivationClinic => ({
  id: patient.clinic.id,
  idPaciente: patient.id,
  nome: patient.clinic.name,
  nomePaciente: patient.name,
  ...(channels[patient.clinic.name] ?? noChannel),
  urlTermo: channels[patient.clinic.name] ? `${origin}/documents/terms-of-clinic.pdf` : undefined,
});

/**
 * An empty `email` or `cns` reaches the client as null, since `ok` replaces empty texts.
 */
const record = ({ patient, token, email, motherName, cns }: Registration): ActivationUserData => ({
  token,
  cpf: formatCpf(patient.cpf),
  nome: patient.name,
  nomeMae: motherName,
  flagMaeDesconhecida: false,
  celular: formatPhone(patient.phone),
  email,
  dataNascimento: patient.birthDate,
  cns,
});

/** Dependants may share the holder's CPF and e-mail address. */
function dependentRecord(registration: Registration, holder: Registration): ActivationDependent {
  // Uses the current CPF, so the flag changes once the dependant's own CPF has been entered.
  const isShared = registration.patient.cpf === holder.patient.cpf;
  return {
    ...record(registration),
    idDependente: registration.patient.id,
    cpfDependenteIgualTitular: isShared,
    emailDependenteIgualTitular: registration.email === holder.email,
  };
}

/** Wraps a handler whose path contains the token of a registration. */
const withToken =
  (act: (found: Found, request: Request, platform: Platform) => Answer): Handler =>
  (request, platform) => {
    // The lookup runs again for each request, and an unknown token is refused before `act` is
    // called.
    const found = find(platform, ({ token }) => token === request.params.token);
    return found ? act(found, request, platform) : refuse(404, 'Não encontramos este cadastro.');
  };

/**
 * An unknown CPF gives an empty list. The route for clinics turns that into a 404, while the route
 * for active accesses answers 0.
 */
const holdersOf = (cpf: unknown, platform: Platform) => {
  const account = platform.personOf(cpf);
  return account ? registrationsOf(account).filter(isHolder) : [];
};

/**
 * Both checks come before the first write, so a refusal here leaves the registration and the
 * patient as they were.
 */
const correctData = ({ registration }: Found, { body }: Request): Answer => {
  const { nomeMae, celular, email, cns } = fieldsOf(body);
  const sends = channels[registration.patient.clinic.name] ?? noChannel;
  // A missing e-mail becomes the text "undefined", which has no "@" and is refused too. Clinics
  // that send no e-mail accept an empty one.
  if (sends.flagPermiteEmail && !String(email).includes('@')) return refuse(400, 'Informe um e-mail válido.');
  // Eleven digits are a two-digit area code and a nine-digit mobile number.
  if (sends.flagPermiteSms && digitsOf(celular).length !== 11)
    return refuse(400, 'Informe um celular com DDD.');
  Object.assign(registration, { motherName: nomeMae, email, cns });
  // An empty e-mail is stored on the registration but does not erase the one the patient already
  // has.
  Object.assign(registration.patient, {
    phone: digitsOf(celular),
    email: email || registration.patient.email,
  });
  return ok(null);
};

const registerPassword = ({ account, registration }: Found, { body }: Request): Answer => {
  const { senha, confirmacaoSenha } = fieldsOf(body);
  // A missing password becomes an empty text and fails the length check. The confirmation is
  // compared without conversion, so it has to be a string.
  const password = String(senha ?? '');
  if (password.length < 8 || password !== confirmacaoSenha) return refuse(400, 'Confira a sua senha.');
  // The dependant's password must wait here, because the account still belongs to the holder.
  // `activateDependent` uses it if the dependant gets an account.
  if (!isHolder(registration)) {
    registration.password = password;
    return ok({ dependentes: [] });
  }
  account.password = password;
  const { clinic } = registration.patient;
  // Offers the dependants that can be activated next: still inactive and at the same clinic.
  // Clinics are compared by identity, so the patients must share one clinic object.
  const dependents = registrationsOf(account).filter(
    (each) => !isHolder(each) && !each.isActive && each.patient.clinic === clinic,
  );
  return ok({ dependentes: dependents.map((each) => dependentRecord(each, registration)) });
};

/** A dependant with an account of their own leaves the holder's account. */
const activateDependent = ({ account, registration }: Found, _: Request, platform: Platform): Answer => {
  const { patient, password, email } = registration;
  // The platform answers this refusal with the HTTP status 200. Only the envelope says 400.
  if (registration.isActive) return { ...refuse(400, 'Este dependente já está ativo.'), status: 200 };
  // Set before the next check, so dependants who stay on the holder's account are marked as well.
  // A repeated request then gets the refusal above.
  registration.isActive = true;
  if (!registration.hasOwnAccount) return ok(null);
  account.patients = account.patients.filter((each) => each !== patient) as Account['patients'];
  // The spread copies the holder's remaining fields. `mail`, `requests` and `scripted` need new
  // arrays, or both accounts would write into the same ones.
  platform.worldOf(account).accounts.push({
    ...account,
    login: email.toLowerCase(),
    password,
    isActive: true,
    patients: [patient],
    mail: [],
    requests: [],
    scripted: [],
  });
  return ok(null);
};

/**
 * Marks the patient, this registration and the whole account. Other registrations of the account
 * keep their own `isActive`, so its dependants still have to be activated.
 */
const acceptTerms = ({ account, registration }: Found, { body }: Request): Answer => {
  const { patient } = registration;
  if (String(fieldsOf(body).idClinica) !== String(patient.clinic.id)) return refuse(400, 'Clínica inválida.');
  patient.hasAcceptedTerms = true;
  registration.isActive = true;
  account.isActive = true;
  return ok(null);
};

/**
 * The e-mail comes from the registration, where it can be empty even if the patient has one.
 */
const contactOf = ({ registration }: Found, channel: 'sms' | 'email') =>
  channel === 'sms' ? registration.patient.phone : registration.email;

const sendCode =
  (channel: 'sms' | 'email'): Handler =>
  ({ headers, body }, platform) => {
    // Checked first, so a refused request neither replaces the stored code nor adds a message.
    if (!platform.recaptcha.accepts(headers.captcha)) return refuse(400, 'Confirme que você não é um robô.');
    const found = ofPatient(platform, fieldsOf(body).pacienteId);
    // Null for an unknown patient and an empty text for a missing contact. The next line refuses
    // both in the same way.
    const to = found && contactOf(found, channel);
    if (!to) return refuse(400, 'Não há contato cadastrado para enviar o código.');
    // The upper bound is exclusive, so the code lies between 100000 and 999999 and has exactly six
    // digits.
    found.registration.code = String(randomInt(100_000, 1_000_000));
    found.account.mail.push({ kind: 'activation', to, code: found.registration.code });
    return ok(null);
  };

/**
 * A wrong code is not an error: the status stays 200 and `confirmado` is false. The body is built
 * without `ok` because `confirmado` stands beside `status`, not inside `object`.
 */
const checkCode: Handler = ({ body }, platform) => {
  const { pacienteId, token } = fieldsOf(body);
  const registration = ofPatient(platform, pacienteId)?.registration;
  // An unused registration has an empty code, which an empty token would equal without the first
  // condition. The comparison is strict, so 123456 sent as a number does not match "123456".
  const confirmado = Boolean(token) && registration?.code === token;
  return { status: 200, body: { status: 200, msg: '', confirmado } };
};

export const routes = forEveryone({
  'POST R/integration/ativacao/paciente/obter-clinicas': ({ body, origin }, platform) => {
    // Only holders can start an activation by CPF. Their dependants are offered after the holder's
    // password is registered.
    const waiting = holdersOf(fieldsOf(body).cpf, platform).filter(({ isActive }) => !isActive);
    return waiting.length > 0
      ? ok(waiting.map((each) => clinicRecord(each, origin)))
      : refuse(404, 'Não encontramos um cadastro com este CPF.');
  },
  'POST R/integration/ativacao/paciente/acessos-ativos': ({ body }, platform) =>
    ok(holdersOf(fieldsOf(body).cpf, platform).filter(({ isActive }) => isActive).length),
  'POST R/integration/ativacao/paciente/obter-dados': ({ body }, platform) => {
    const found = ofPatient(platform, fieldsOf(body).idPaciente);
    return found ? ok(record(found.registration)) : refuse(404, 'Não encontramos este cadastro.');
  },
  'POST R/integration/ativacao/paciente/:token/validar-data-nascimento': withToken(
    ({ registration }, { body }) =>
      fieldsOf(body).dataNascimento === registration.patient.birthDate
        ? ok(null)
        : refuse(400, 'A data de nascimento não confere com o seu cadastro.'),
  ),
  'POST R/integration/ativacao/paciente/:token/validar-dados': withToken(correctData),
  'POST R/integration/ativacao/paciente/:token/atualizar-dados-dependente': withToken((found, request) => {
    const { cpf, dependenteContaPropria } = fieldsOf(request.body);
    // Only a real `true` counts. The text "true" or a missing field means that the dependant stays
    // on the holder's account.
    found.registration.hasOwnAccount = dependenteContaPropria === true;
    if (cpf) found.registration.patient.cpf = digitsOf(cpf);
    return correctData(found, request);
  }),
  'POST R/integration/ativacao/paciente/:token/cadastrar-senha': withToken(registerPassword),
  'PUT R/integration/ativacao/paciente/:token/atualizar-email-dependente': withToken(
    ({ registration }, { body }) => {
      // Replaces the choice made with the dependant's data, so the last request before activation
      // decides.
      registration.hasOwnAccount = fieldsOf(body).dependenteContaPropria === true;
      return ok(null);
    },
  ),
  'POST R/integration/ativacao/paciente/:token/ativar-dependente': withToken(activateDependent),
  'POST R/integration/ativacao/paciente/:token/aceitar-termo': withToken(acceptTerms),

  'POST R/confirmacao_dados_usuario/enviar_sms': sendCode('sms'),
  'POST R/confirmacao_dados_usuario/enviar_email': sendCode('email'),
  'POST R/confirmacao_dados_usuario/confirmar_sms': checkCode,
  'POST R/confirmacao_dados_usuario/confirmar_email': checkCode,
});
