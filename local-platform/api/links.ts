import { fieldsOf } from '../http';
import type { Platform } from '../platform';
import type { Account } from '../world';
import { forEveryone, forPatients, type Handler, ok, refuse } from './answers';
import { maskEmail } from './records';
import { profileEntries } from './signIn';

const unknownLink = refuse(400, 'Este link não é válido ou já foi usado.');

const findOpen = (platform: Platform, token: string | undefined) => {
  const link = platform.links.find(token);
  return link?.isUsed === false ? link : null;
};

const sendRecoveryLink: Handler = ({ headers, body, origin }, platform) => {
  if (!platform.recaptcha.accepts(headers.captcha)) return refuse(400, 'Confirme que você não é um robô.');
  const account = platform.accountOf(fieldsOf(body).email);
  if (!account) return refuse(422, 'Não encontramos uma conta com esses dados.');
  if (!account.isActive) return refuse(422, 'Falha ao enviar email: STATUS_USUARIO_INATIVO');
  const link = platform.links.create(account, `${origin}/redefinicao-senha/{token}`);
  account.mail.push({ kind: 'password', to: account.login, link });
  return ok({ email: maskEmail(account.login) });
};

/** Returns the address that a mailed link leads to, and the account that it belongs to. */
const lookUpLink: Handler = ({ params, origin }, platform) => {
  const { token } = params;
  const link = findOpen(platform, token);
  if (!link) return unknownLink;
  return ok({ url: `${origin}/nova-senha`, token, usuario: { login: link.account.login, token } });
};

const openSession: Handler = ({ params }, platform) => {
  const link = findOpen(platform, params.token);
  return link ? ok(platform.sessions.openAccess(link)) : unknownLink;
};

function changePassword(account: Account, body: unknown) {
  const { senha, confirmacaoSenha } = fieldsOf(body);
  const password = String(senha ?? '');
  if (password.length < 8) return refuse(400, 'A senha deve ter pelo menos 8 caracteres.');
  if (password !== confirmacaoSenha) return refuse(400, 'A senha e a confirmação são diferentes.');
  account.password = password;
  return ok('Sua senha foi alterada.');
}

/** Confirms the admission that a link was mailed for. */
const confirmAdmission: Handler = ({ headers }, platform) => {
  const link = findOpen(platform, headers.token);
  if (!link) return unknownLink;
  link.isUsed = true;
  return ok({ mensagem: 'Sua admissão foi confirmada.' });
};

const changePasswordByLink: Handler = ({ headers, body }, platform) => {
  const link = findOpen(platform, headers.token);
  if (!link) return unknownLink;
  const answer = changePassword(link.account, body);
  link.isUsed = answer.status === 200;
  return answer;
};

export const routes = {
  ...forEveryone({
    'POST R/usuario/esqueciSenha/paciente': sendRecoveryLink,
    'GET R/usuario/auth/redirecionamento/:token': lookUpLink,
    'GET P/usuario/autenticacao-tokenid/:token': openSession,
    'POST P/usuario/modificar-senha': changePasswordByLink,
    'POST P/admissao/confirmar': confirmAdmission,
  }),

  ...forPatients({
    'POST P/usuario/login/link-magico-paciente': ({ account, body }, platform) => {
      const link = findOpen(platform, String(fieldsOf(body).tokenId));
      return link?.account === account ? ok(profileEntries(account, platform, true)) : unknownLink;
    },
    'POST P/dados-pessoais/alterar-perfil': ({ account, body }) => changePassword(account, body),
  }),
};
