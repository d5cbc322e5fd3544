/*
 * Drives the forgotten-password form through its labels and buttons, against a faked platform and
 * a reCAPTCHA page that the tests answer themselves. A typical test submits an identifier, hands a
 * token or an error to the open page through `check`, and then looks at the requests in
 * `platform.sent` and at the route in front. Timers are fake, so a test has to call `wait` after a
 * step before it can see the result.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { navigationRef } from '@/core/navigation';
import { isConnected } from '@/platform/connectivity';
import type { WebPageProps } from '@/platform/webPage/types';
import { fakePlatform, ok, refuse } from '../../../../test/fakePlatform';
import { inFront, openScreens, wait } from '../../../../test/openScreens';
import ForgotPassword from './ForgotPassword';
import VerifyEmail from './VerifyEmail';

// The mock has no result of its own. `beforeEach` sets it to online before each test, which also
// undoes the offline answer that one test leaves behind.
jest.mock('@/platform/connectivity', () => ({ isConnected: jest.fn() }));

/** Props of the reCAPTCHA page. Undefined while it is closed. */
let check: WebPageProps | undefined;
// Jest moves this call above the imports, so the factory loads React by itself.
jest.mock('@/platform/webPage', () => {
  const { useEffect }: typeof import('react') = require('react');
  return {
    WebPage(props: WebPageProps) {
      // Without a dependency list the effect runs after every render, so `check` holds the
      // callbacks of the latest one. The cleanup empties it on unmount, which is how the tests see
      // that the page has closed.
      useEffect(() => {
        check = props;
        return () => {
          check = undefined;
        };
      });
      return null;
    },
  };
});

const request = 'POST R/usuario/esqueciSenha/paciente';
const field = () => screen.getByLabelText('Email ou CPF');
const button = () => screen.getByRole('button', { name: 'Continuar' });

/**
 * Returns while the reCAPTCHA page is still waiting, so a test can look at the busy form before it
 * calls `answerCheck`.
 */
async function submit(identifier: string) {
  fireEvent.changeText(field(), identifier);
  fireEvent.press(button());
  await wait(0);
}
/**
 * Does nothing if no check is open. A check that is missing by mistake therefore shows up only in
 * the expectations that follow.
 */
async function answerCheck(message: string) {
  act(() => check?.onMessage?.(message));
  await wait(0);
}

// The login lies below the form, so that the tests can go back to it.
beforeEach(async () => {
  jest.useFakeTimers();
  jest.mocked(isConnected).mockResolvedValue(true);
  await openScreens({ ForgotPassword, VerifyEmail }, { name: 'Login' }, { name: 'ForgotPassword' });
});
afterEach(() => jest.useRealTimers());

// Punctuation is dropped only if the text has no letter and no "@": the "x" keeps "529.982.247-2x"
// whole, and the address keeps even its outer spaces. Three spaces are not the empty string that
// the form rejects, so they pass and go out as "".
it.each([
  ['529.982.247-25', '52998224725'],
  [' Ana.Souza@Example.com ', ' Ana.Souza@Example.com '],
  ['529.982.247-2x', '529.982.247-2x'],
  ['   ', ''],
])('sends "%s" as "%s", and shows on the next screen where the mail was sent', async (typed, email) => {
  const platform = fakePlatform({ [request]: ok({ email: 'a**@example.com' }) });

  await submit(typed);
  // The form is busy from the start of the check, before any request has gone out.
  expect(button()).toBeDisabled();
  expect(field()).toBeDisabled();
  await answerCheck('captcha-1');

  expect(platform.sent).toMatchObject([
    { headers: { captcha: 'captcha-1' }, body: { email, senha: '', urlPrimeiroAcesso: '' } },
  ]);
  expect(inFront()).toEqual(['VerifyEmail', { email: 'a**@example.com' }]);

  // The confirmation has replaced the form in the history, so going back must show the login and
  // not the form again.
  fireEvent.press(screen.getByRole('button', { name: 'Voltar' }));
  expect(inFront()[0]).toBe('Login');
});

// Only the refusal with status 422 shows the platform's own words. A lost connection and a 401
// both end in the general message.
it.each([
  ['a refusal', refuse(422, 'Não encontramos uma conta.'), 'Não encontramos uma conta.'],
  ['no answer', 'offline', /Ocorreu um erro na solicitação/],
  ['a session error', refuse(401, 'x'), /Ocorreu um erro na solicitação/],
] as const)(
  'after %s the field keeps its text, and another attempt runs a new check',
  async (_, answer, text) => {
    // The list holds one answer for each attempt: the first fails and the second succeeds.
    const platform = fakePlatform({ [request]: [answer, ok({ email: 'a**@example.com' })] });

    await submit('ana');
    await answerCheck('captcha-1');
    expect(screen.getByText(text)).toBeTruthy();
    expect(field().props.value).toBe('ana');
    expect(check).toBeUndefined();

    fireEvent.press(button());
    await wait(0);
    await answerCheck('captcha-2');
    // The second request must carry the new token, not the one already used for the first.
    expect(platform.sent.map(({ headers }) => headers.captcha)).toEqual(['captcha-1', 'captcha-2']);
  },
);

it('opens the activation for an account that was never activated', async () => {
  fakePlatform({ [request]: refuse(422, 'Falha ao enviar email: STATUS_USUARIO_INATIVO') });

  await submit('ana@example.com');
  await answerCheck('captcha');
  // The status inside the refusal only selects the dialog and must not appear as text.
  expect(screen.queryByText(/STATUS_/)).toBeNull();
  fireEvent.press(screen.getByText('Ativar'));

  expect(inFront()[0]).toBe('UserActivation');
});

it('does not ask about the activation on a screen that a link has opened meanwhile', async () => {
  // Answers five seconds after the request, which leaves time to open another screen over the
  // form.
  const late = () =>
    new Promise<ReturnType<typeof refuse>>((answer) =>
      setTimeout(answer, 5000, refuse(422, 'Falha ao enviar email: STATUS_USUARIO_INATIVO')),
    );
  fakePlatform({ [request]: late });
  await submit('ana@example.com');
  await answerCheck('captcha');
  act(() => navigationRef.navigate('Auth', { screen: 'ChangePassword' }));
  await wait(5000);
  // The form is now covered, and a plain query would skip it. Hidden elements are included so that
  // a dialog opened down there would still fail the test.
  expect(screen.queryByText('Ativar', { includeHiddenElements: true })).toBeNull();
});

it.each(['', 'expired', 'error'])(
  'shows an error if the reCAPTCHA check ends with "%s", and lets the patient retry',
  async (message) => {
    // No answers are prepared, because a failed check must end before any request.
    const platform = fakePlatform({});
    await submit('ana@example.com');

    await answerCheck(message);

    expect(screen.getByText(/Ocorreu um erro na solicitação/)).toBeTruthy();
    expect(check).toBeUndefined();
    expect(button()).toBeEnabled();
    expect(platform.sent).toEqual([]);
  },
);

it('shows a reCAPTCHA check that does not answer, and lets the patient cancel it', async () => {
  await submit('ana@example.com');
  expect(screen.queryByText('Cancelar')).toBeNull();
  // The cancel button is not there at once. The page has to report that it has loaded, and then
  // stay unanswered for a while; 8 seconds are enough.
  act(() => check?.onLoadEnd?.());
  await wait(8000);

  fireEvent.press(screen.getByText('Cancelar'));

  expect(check).toBeUndefined();
  expect(button()).toBeEnabled();
});

// The empty field is caught while the phone is still online, so the first message cannot come from
// the connection.
it('starts no check for an empty field or without a connection', async () => {
  await submit('');
  expect(screen.getByText('Preencha o campo com seu email/CPF')).toBeTruthy();

  jest.mocked(isConnected).mockResolvedValue(false);
  await submit('ana@example.com');
  expect(screen.getByText('Problema com a conexão. Tente novamente.')).toBeTruthy();
  expect(check).toBeUndefined();
});

it('stays on the login if the answer comes after going back', async () => {
  // A placeholder until the request is made, when the real `resolve` takes its place. The check
  // must therefore be answered before `answer` is called.
  let answer = (_: ReturnType<typeof ok>) => {};
  fakePlatform({
    [request]: () =>
      new Promise((resolve) => {
        answer = resolve;
      }),
  });
  await submit('ana@example.com');
  await answerCheck('captcha');

  fireEvent.press(screen.getByRole('button', { name: 'Voltar' }));
  // The link was sent, but the form no longer has the focus, so the hook must not open the
  // confirmation over the login.
  act(() => answer(ok({ email: 'a**@example.com' })));
  await wait(0);

  expect(inFront()[0]).toBe('Login');
});
