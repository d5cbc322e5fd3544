import { act, fireEvent, screen } from '@testing-library/react-native';
import type { WebPageProps } from '@/platform/webPage/types';
import { fakePlatform, ok, refuse } from '../../../../test/fakePlatform';
import { inFront, openScreens, wait } from '../../../../test/openScreens';
import { beginActivation, changeActivation } from '../shell/activation';
import CodeConfirmation from './CodeConfirmation';

jest.useFakeTimers();
jest.mock('@/platform/connectivity', () => ({ isConnected: async () => true }));

/** Props of the reCAPTCHA page that was rendered last. */
let check: WebPageProps | undefined;
jest.mock('@/platform/webPage', () => ({
  WebPage(props: WebPageProps) {
    check = props;
    return null;
  },
}));

const group = 'R/confirmacao_dados_usuario';
const clinic = { id: 1, idPaciente: 7 };
const holder = { token: 'dora', celular: '(11) 91111-2222', email: 'dora@example.com' };
const caio = { token: 'caio', idDependente: 9, celular: '(11) 93333-4444', email: 'caio@example.com' };
const confirmed = (confirmado: boolean) => ({ httpStatus: 200, body: { status: 200, confirmado } });

async function open(flags: object, dependentAt?: number) {
  beginActivation({ ...clinic, ...flags }, holder);
  changeActivation(holder, { dependents: [caio] });
  await openScreens(
    { CodeConfirmation },
    { name: 'DataConfirmation' },
    { name: 'CodeConfirmation', params: { dependentAt } },
  );
}
async function answerCheck(message: string) {
  act(() => check?.onMessage?.(message));
  await wait(0);
}
async function press(name: string) {
  // New buttons ignore taps at first.
  await wait(700);
  fireEvent.press(screen.getByRole('button', { name }));
  await wait(0);
}
async function requestCodeBy(channel: string) {
  await press(channel);
  // The new code is requested only after the sheet has closed, because iPhones open no second window beside it.
  expect(screen.queryByText('Aguarde')).toBeNull();
  await wait(700);
}
async function typeCode(code: string) {
  fireEvent.changeText(screen.getByLabelText('Informe o código de validação'), code);
  await press('Continuar');
}

it('sends an SMS to the dependant if the clinic names no channel, and checks the code again after a failure', async () => {
  const platform = fakePlatform({
    [`POST ${group}/enviar_sms`]: ok(),
    [`POST ${group}/confirmar_sms`]: [
      'offline',
      refuse(500, 'O código expirou.'),
      confirmed(false),
      confirmed(true),
    ],
  });
  await open({}, 0);
  await answerCheck('captcha-1');
  expect(screen.getByText('(11) 93333-4444')).toBeOnTheScreen();

  await typeCode('123456');
  expect(screen.getByText('Um erro ocorreu.')).toBeOnTheScreen();
  await press('Continuar');
  expect(screen.getByText('O código expirou.')).toBeOnTheScreen();
  await press('Continuar');
  expect(screen.getByText('O código é inválido')).toBeOnTheScreen();
  await typeCode('654321');
  await wait(2000);
  expect(inFront()).toEqual(['RegisterPassword', { dependentAt: 0 }]);
  expect(platform.sent.map(({ body }) => body)).toEqual([
    { pacienteId: 9 },
    { pacienteId: 9, token: '123456' },
    { pacienteId: 9, token: '123456' },
    { pacienteId: 9, token: '123456' },
    { pacienteId: 9, token: '654321' },
  ]);
});

it('does not claim that a code was sent if that has failed, and offers another one at once', async () => {
  fakePlatform({ [`POST ${group}/enviar_email`]: [refuse(400, 'Sem contato.'), ok()] });
  await open({ flagPermiteEmail: true });
  await answerCheck('error');
  expect(screen.getByText('Houve um erro ao gerar o captcha.')).toBeOnTheScreen();
  expect(screen.queryByText(/que enviamos/)).toBeNull();

  await press('Enviar código');
  expect(screen.queryByRole('button', { name: 'SMS' })).toBeNull();
  await requestCodeBy('Email');
  await answerCheck('captcha-2');
  expect(screen.getByText('Sem contato.')).toBeOnTheScreen();
  expect(screen.queryByText(/que enviamos/)).toBeNull();

  await press('Enviar código');
  await requestCodeBy('Email');
  await answerCheck('captcha-3');
  expect(screen.getByText('dora@example.com')).toBeOnTheScreen();
  expect(screen.queryByText('Reenviar código')).toBeNull();
  await wait(81_000);
  expect(screen.getByText('Reenviar código')).toBeOnTheScreen();
});

it('goes back when the patient cancels the reCAPTCHA check', async () => {
  await open({ flagPermiteEmail: true });
  await answerCheck('cancel');
  await wait(1000);
  expect(inFront()[0]).toBe('DataConfirmation');
});
