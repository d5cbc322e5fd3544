import type { ProfileEntry } from '@/core/api/types';
import { fieldsOf } from '../http';
import type { Platform } from '../platform';
import type { Account } from '../world';
import { awaitsActivation } from './activation';
import { forEveryone, forPatients, type Handler, ok, refuse } from './answers';
import { chosenProfile, userRecord } from './records';

const signIn: Handler = ({ body }, platform) => {
  const { email, senha, utilizaRefreshToken } = fieldsOf(body);
  const account = platform.accountOf(email);
  if (!account || account.password !== senha) return refuse(400, 'Usuário ou senha inválidos.');
  if (!account.isActive) return refuse(400, 'STATUS_USUARIO_INATIVO');
  return ok(profileEntries(account, platform, utilizaRefreshToken === true));
};

/** One entry for each patient of the account, each with its own session. */
export const profileEntries = (account: Account, platform: Platform, hasRefresh: boolean): ProfileEntry[] =>
  account.patients
    .filter((patient) => !awaitsActivation(account, patient))
    .map((patient) => {
      const { token, refreshToken } = platform.sessions.open({ account, patient });
      const services = Object.entries(patient.clinic.settings).filter(([key]) => key.startsWith('servico'));
      return {
        ...(hasRefresh ? { token, refreshToken } : { authorization: token }),
        usuario: userRecord(patient),
        servicosClinica: Object.fromEntries(services),
      };
    });

const renew: Handler = ({ headers, body }, platform) => {
  const { usuario_id, refreshToken } = fieldsOf(body);
  const session = platform.sessions.findRefresh(refreshToken);
  const isOwn = session && platform.sessions.ownerOf(headers.token) === session.account;
  if (!isOwn || String(session.patient.id) !== String(usuario_id)) {
    return refuse(401, 'Não foi possível renovar a sessão.');
  }
  return { status: 200, body: { accessToken: platform.sessions.openAccess(session) } };
};

export const routes = {
  ...forEveryone({
    'POST P/usuario/login/oq': signIn,
    'POST P/usuario/login': signIn,
    'POST R/token/refresh': renew,
  }),

  ...forPatients({
    'GET P/usuario/validar-token': ({ patient }) => ok(chosenProfile(patient)),
    'GET R/usuario/meusdados': ({ patient }) => ok({ usuario: userRecord(patient) }),

    'GET P/usuario/termo-aceito': ({ patient }) => ok(patient.hasAcceptedTerms),
    'GET P/usuario/aceitar-termo': ({ patient }) => {
      patient.hasAcceptedTerms = true;
      return ok(true);
    },
  }),
};
