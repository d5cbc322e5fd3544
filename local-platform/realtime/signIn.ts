/*
 * Answers three kinds of request, told apart by the end of the path: an account lookup, a token
 * renewal and, for any other path, a sign-in with email and password. The account comes from the
 * settings for the request's origin, and no session is stored.
 */
import { type Answer, fieldsOf, type Request } from '../http';
import { settingsFor } from '../settings';

/** The HTTP sign-in that the database client needs before it connects. */
export function realtimeSignIn({ path, body, origin }: Request): Answer {
  const account = settingsFor(origin);
  const login = account.EXPO_PUBLIC_REALTIME_EMAIL;
  const session = { localId: login, refreshToken: login, expiresIn: '3600', idToken: identityToken(login) };
  if (path.endsWith('accounts:lookup'))
    return { status: 200, body: { users: [{ localId: login, email: login }] } };
  if (path.endsWith('/token')) {
    const { idToken, refreshToken, expiresIn } = session;
    return {
      status: 200,
      body: { access_token: idToken, refresh_token: refreshToken, expires_in: expiresIn },
    };
  }
  const { email, password } = fieldsOf(body);
  if (email === login && password === account.EXPO_PUBLIC_REALTIME_PASSWORD)
    return { status: 200, body: session };
  return { status: 400, body: { error: { code: 400, message: 'INVALID_LOGIN_CREDENTIALS' } } };
}

/**
 * Header and claims are JSON in base64url. With the algorithm `none` the signature is empty, hence
 * the closing dot.
 */
function identityToken(subject: string | undefined): string {
  const now = Math.floor(Date.now() / 1000);
  const part = (value: unknown) => Buffer.from(JSON.stringify(value)).toString('base64url');
  return `${part({ alg: 'none', typ: 'JWT' })}.${part({ sub: subject, iat: now, exp: now + 3600 })}.`;
}
