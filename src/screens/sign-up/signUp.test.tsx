import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { navigationRef } from '@/core/navigation';
import { showAlert } from '@/platform/alert';
import { isConnected } from '@/platform/connectivity';
import type { WebPageProps } from '@/platform/webPage/types';
import { store } from '@/store';
import { chosenClinicc, resetChosenClinicc } from '@/store/slices/chosenClinic';
import {
  resetSignup,
  selectSignup,
  setBirthday,
  setClinicId,
  setContacts,
  setCPF,
  setHealthInsurance,
  setHealthInsuranceNumber,
  setName,
  setPreSignupId,
  setTitularData,
} from '@/store/slices/signup';
import { fakePlatform, ok, refuse } from '../../../test/fakePlatform';
import { inFront, openScreens, wait } from '../../../test/openScreens';
import Login from '../auth/login/Login';
import NewSignup from './introduction/NewSignup';
import SignupFailure from './result/SignupFailure';
import SignupSuccess from './result/SignupSuccess';
import UpdateSignupData from './review/UpdateSignupData';
import NewSignupFlow from './shell/NewSignupFlow';
import { goTo, type SignUpStep } from './shell/steps';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/connectivity', () => ({ isConnected: jest.fn() }));
jest.mock('@/platform/pdfPage', () => ({ PdfPage: () => null }));

/** Props of the reCAPTCHA page. Undefined while it is closed. */
let robots: WebPageProps | undefined;
jest.mock('@/platform/webPage', () => {
  const { useEffect }: typeof import('react') = require('react');
  return {
    WebPage(props: WebPageProps) {
      useEffect(() => {
        robots = props;
        return () => {
          robots = undefined;
        };
      });
      return null;
    },
  };
});

jest.useFakeTimers();

const P = (path: string) => `P/cadastro-paciente${path}`;
const accounts = `POST ${P('/verifica-contas-por-cpf')}`;
const sendCode = `POST ${P('/pre-cadastro')}`;
const checkCode = `POST ${P('/confirmar-codigo')}`;
const plans = `GET ${P('/listar-planos-disponiveis')}`;
const mayGoOn = `POST ${P('/valida-prosseguimento-cadastro')}`;
const card = `POST ${P('/verifica-elegibilidade')}`;
const holder = (cpf: string) => `GET ${P(`/validar-titular-cadastrado/7/${cpf}`)}`;
const register = `POST ${P('')}`;

const told = () => selectSignup(store.getState());
const button = (name: string | RegExp) => screen.getByRole('button', { name });
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
async function press(name: string | RegExp, role: 'button' | 'checkbox' | 'radio' = 'button') {
  await userEvent.press(screen.getByRole(role, { name }));
  // Sheets need time to close, and new content ignores taps at first.
  await wait(1200);
}
async function passRobots() {
  await press('Não sou um robô', 'checkbox');
  act(() => robots?.onMessage?.('captcha'));
  await wait(0);
}
const late = (answer: ReturnType<typeof ok>) => () =>
  new Promise<ReturnType<typeof ok>>((resolve) => setTimeout(resolve, 5000, answer));

async function openAt(step: SignUpStep) {
  goTo(step);
  await openScreens(
    { Login, NewSignupFlow, UpdateSignupData, SignupSuccess, SignupFailure },
    { name: 'Login' },
    { name: 'NewSignupFlow' },
  );
}

const onPlan = () => {
  store.dispatch(setClinicId({ clinicId: 7 }));
  store.dispatch(setHealthInsurance({ healthInsurance: 'Saúde Total' }));
  store.dispatch(setHealthInsuranceNumber({ healthInsuranceNumber: '123' }));
};

beforeEach(() => {
  jest.mocked(isConnected).mockResolvedValue(true);
  jest.mocked(showAlert).mockClear();
  store.dispatch(resetChosenClinicc());
  store.dispatch(resetSignup());
  store.dispatch(setCPF({ cpf: '529.982.247-25' }));
  store.dispatch(setName({ name: 'Bia Lima' }));
  store.dispatch(setBirthday({ birthday: '12/08/1997' }));
  store.dispatch(setContacts({ email: 'bia@example.com', phone: '(11) 91234-5678' }));
  store.dispatch(setPreSignupId({ id: 'p1' }));
});

describe('whoever comes to the sign-in finds nothing of what somebody else has told', () => {
  const empty = { step: 1, id: '', cpf: '', name: '', birthday: '', contacts: { email: '', phone: '' } };
  const loseAnswer = async () => {
    type('senha', 'saude123');
    type('Confirmar senha', 'saude123');
    await press('Criar senha');
    await press('Entrar');
  };
  it.each<[string, SignUpStep, () => unknown]>([
    ['after an account that may exist', 'password', loseAnswer],
    ['after the way back', 'document', () => press('Voltar')],
    ['by a link', 'review', () => act(() => navigationRef.navigate('Auth', { screen: 'Login' }))],
  ])('%s', async (_, step, leave) => {
    fakePlatform({ [register]: 'offline' });
    await openAt(step);
    await leave();
    await wait(0);
    expect(inFront()[0]).toBe('Login');
    expect(told()).toMatchObject(empty);
  });
});

it.each(Object.entries({ NewSignup, NewSignupFlow, UpdateSignupData, SignupSuccess, SignupFailure }))(
  '%s names no patient whose session could not go on',
  async (name, component) => {
    store.dispatch(chosenClinicc({ idDoPaciente: 9014 }, 'carlos'));
    await openScreens({ [name]: component }, { name: name as 'NewSignup' });
    await wait(1000);
    expect(screen.getByText(/Versão/)).toBeOnTheScreen();
    expect(screen.queryByText(/9014/)).toBeNull();
  },
);

describe('the CPF', () => {
  it('what was found out holds for the number that was asked', async () => {
    fakePlatform({ [accounts]: late(ok({ possuiContasAtivas: true })) });
    await openAt('document');
    type('CPF', '529.982.247-25');
    await passRobots();
    type('CPF', '123.456.789-09');
    await wait(6000);

    expect(screen.queryByText('Você já tem uma conta')).toBeNull();
    expect(screen.getByRole('checkbox')).not.toBeChecked();
    expect(button('Continuar')).toBeDisabled();
  });

  it('a failed check against robots says so, and is one tap away again', async () => {
    fakePlatform({ [accounts]: 'offline' });
    await openAt('document');
    type('CPF', '529.982.247-25');
    await press('Não sou um robô', 'checkbox');
    act(() => robots?.onMessage?.('error'));
    expect(screen.getByRole('alert')).toHaveTextContent(/Ocorreu um erro/);
    expect(screen.getByRole('checkbox')).not.toBeChecked();

    // The app could not find out whether there is an account. The patient can still create one.
    await passRobots();
    await press('Continuar');
    expect(told()).toMatchObject({ step: 2, cpf: '529.982.247-25' });
  });

  it('without a number the box tells what is missing', async () => {
    await openAt('document');
    await press('Não sou um robô', 'checkbox');
    expect(screen.getByText('CPF inválido')).toBeVisible();
    expect(robots).toBeUndefined();
  });
});

describe('the code', () => {
  const field = () => screen.getByLabelText('Informe o código de validação');

  it('one that could not be sent is told, and asked for at once', async () => {
    const platform = fakePlatform({ [sendCode]: [refuse(400, 'Confira o celular.'), ok({ id: 'p2' })] });
    await openAt('code');
    await press('Por SMS');
    expect(screen.getByRole('alert')).toHaveTextContent('Confira o celular.');
    await press('Por SMS');

    expect(platform.sent.map(({ body }) => body)).toEqual(
      Array(2).fill({
        nome: 'Bia Lima',
        cpf: '529.982.247-25',
        telefoneCelular: '(11) 91234-5678',
        email: 'bia@example.com',
        dataNascimento: '12/08/1997',
        tipoEnvio: 'SMS',
      }),
    );
    expect(told().id).toBe('p2');
    expect(button('Reenviar código')).toBeDisabled();
    await wait(76_000);
    expect(button('Reenviar código')).toBeEnabled();
  });

  it.each([
    ['no answer', 'offline'],
    ['a server in trouble', refuse(500)],
  ] as const)('%s is no wrong code: it is checked again without typing', async (_, trouble) => {
    const platform = fakePlatform({ [sendCode]: ok({ id: 'p2' }), [checkCode]: [trouble, trouble, ok({})] });
    await openAt('code');
    await press('Por E-mail');
    fireEvent.changeText(field(), 'ab12cd');
    await wait(0);
    expect(screen.queryByText(/incorreto/)).toBeNull();
    fireEvent.changeText(field(), 'ab12c');
    expect(screen.queryByRole('button', { name: 'Tentar novamente' })).toBeNull();
    fireEvent.changeText(field(), 'ab12cd');
    await wait(0);
    await press('Tentar novamente');

    expect(platform.sent.at(-1)?.body).toEqual({ idPreCadastro: 'p2', codigoConfirmacaoCadastro: 'AB12CD' });
    await wait(2000);
    expect(told().step).toBe(6);
  });

  it('whoever has gone back is not led on by a late answer', async () => {
    fakePlatform({ [sendCode]: ok({ id: 'p2' }), [checkCode]: late(ok({})) });
    await openAt('code');
    await press('Por SMS');
    fireEvent.changeText(field(), 'ab12cd');
    act(() => navigationRef.goBack());
    await wait(10_000);
    expect(told().step).toBe(4);
  });
});

describe('the health plan', () => {
  async function choosePlan() {
    await wait(0);
    type('Plano de saúde', 'total');
    await press('Saúde Total', 'checkbox');
    await press('Continuar');
  }
  const list = ok([{ idClinica: 7, nome: 'Saúde Total' }]);

  it('a plan that lets nobody in ends the sign-up, a server in trouble does not', async () => {
    fakePlatform({ [plans]: list, [mayGoOn]: [refuse(503), ok(false)] });
    await openAt('plan');
    await choosePlan();
    expect(showAlert).toHaveBeenCalledTimes(1);
    expect(told().step).toBe(7);

    await press('Continuar');
    expect(screen.getByText('Entre em contato com seu plano')).toBeVisible();
    await press('Ok, entendi');
    expect(inFront()[0]).toBe('Login');
    expect(told()).toMatchObject({ step: 1, name: '' });
  });

  it('plans that could not be loaded are asked for again', async () => {
    fakePlatform({ [plans]: ['offline', refuse(400), list], [mayGoOn]: ok(true) });
    await openAt('plan');
    await press('Tentar novamente');
    expect(showAlert).not.toHaveBeenCalled();
    await press('Tentar novamente');
    await choosePlan();
    expect(told()).toMatchObject({ step: 8, clinicId: 7, healthInsurance: 'Saúde Total' });
  });

  it('a refused card is told in the words of the plan and typed anew, a lost answer keeps the number', async () => {
    onPlan();
    fakePlatform({
      [card]: [
        'offline',
        { httpStatus: 200, body: { status: 200, msg: 'Cartão vencido.', object: {} } },
        ok({}),
      ],
    });
    await openAt('planNumber');
    const number = () => screen.getByLabelText('Carteirinha do plano de saúde').props.value;
    type('Carteirinha do plano de saúde', ' 12-3 ');
    await press('Continuar');
    expect(number()).toBe(' 12-3 ');
    await press('Continuar');
    expect(screen.getByText('Cartão vencido.')).toBeVisible();
    expect(number()).toBe('');
    await press('Ok');
    type('Carteirinha do plano de saúde', '124');
    await press('Continuar');
    expect(screen.getByText(/não reconheceu esta carteirinha/)).toBeVisible();
  });

  it('a dependant is tied to the holder, and no longer once she is the holder herself', async () => {
    onPlan();
    const platform = fakePlatform({
      [holder('12345678909')]: [refuse(404), refuse(500), ok({ id: 3, nome: 'Eva Lima' })],
    });
    await openAt('beneficiary');
    await press('Dependente', 'radio');
    type('CPF do titular do plano de saúde', '123.456.789-09');
    await press('Continuar');
    expect(screen.getByText('O titular não tem uma conta')).toBeVisible();
    await press('Fechar');
    await press('Continuar');
    expect(showAlert).toHaveBeenCalledTimes(1);
    await press('Continuar');
    expect(platform.sent).toHaveLength(3);
    expect(screen.getByText('Nome do titular: Eva Lima')).toBeVisible();
    expect(told().titularData).toEqual({ id: 3, name: 'Eva Lima', cpf: '123.456.789-09' });

    await press('Voltar');
    await press('Continuar');
    expect(screen.getByText('Vínculo: Titular')).toBeVisible();
    expect(told().titularData.id).toBe('');
  });

  it('whoever goes on without one leaves nothing of it behind', async () => {
    onPlan();
    store.dispatch(setTitularData({ titularData: { id: 3, name: 'Eva Lima' } }));
    await openAt('planQuestion');
    await press('Não tenho plano de saúde');
    expect(screen.getByText('Conferência de dados')).toBeVisible();
    await press('Confirmar dados');
    expect(told()).toMatchObject({
      step: 11,
      clinicId: '2',
      hasHealthInsurance: false,
      healthInsurance: '',
      healthInsuranceNumber: '',
      titularData: { id: '' },
    });
  });

  it.each([
    [true, 7],
    [false, '2'],
  ])(
    'a correction leads to the review; with a plan (%s) she stays at its clinic',
    async (hasPlan, clinicId) => {
      if (hasPlan) onPlan();
      await openAt(hasPlan ? 'review' : 'planQuestion');
      if (!hasPlan) await press('Não tenho plano de saúde');
      await press('Atualizar meus dados');
      type('Nome (obrigatório)', 'Bia');
      expect(button('Salvar atualizações')).toBeDisabled();
      type('Nome (obrigatório)', 'Bia Sá');
      await press('Salvar atualizações');
      expect(screen.getByText('Nome civil: Bia Sá')).toBeVisible();
      expect(told()).toMatchObject({ step: 10, clinicId });
    },
  );
});

describe('the account', () => {
  async function create() {
    type('senha', 'saude123');
    type('Confirmar senha', 'saude123');
    await press('Criar senha');
  }

  it('is greeted by name, and nothing of hers waits for the next one', async () => {
    onPlan();
    const platform = fakePlatform({ [register]: ok({ id: 1 }) });
    await openAt('password');
    await create();
    expect(platform.sent[0]?.body).toEqual({
      idPreCadastro: 'p1',
      nome: 'Bia Lima',
      cpf: '529.982.247-25',
      email: 'bia@example.com',
      telefoneCelular: '(11) 91234-5678',
      dataNascimento: '12/08/1997',
      idClinica: 7,
      carteirinha: '123',
      senha: 'saude123',
      confirmacaoSenha: 'saude123',
    });
    expect(screen.getByText('Sua conta foi criada, Bia Lima!')).toBeVisible();

    act(() => navigationRef.goBack());
    await wait(0);
    expect(inFront()[0]).toBe('Login');
    expect(told()).toMatchObject({ step: 1, cpf: '' });
  });

  it('may exist once an answer was lost: from then on she can sign in, or try again', async () => {
    const platform = fakePlatform({
      [register]: [refuse(400, 'Hoje não.'), 'offline', refuse(400, 'Esta conta já foi criada.')],
    });
    await openAt('password');
    await create();
    expect(screen.getByText(/Hoje não\./)).toBeVisible();
    expect(screen.queryByRole('button', { name: 'Entrar' })).toBeNull();
    await press('Tentar novamente');
    await press('Criar senha');
    expect(screen.getByText(/pode já ter sido criada/)).toBeVisible();
    expect(button('Entrar')).toBeVisible();
    await press('Tentar novamente');
    await press('Criar senha');

    expect(platform.sent).toHaveLength(3);
    expect(screen.getByText(/Esta conta já foi criada\./)).toBeVisible();
    await press('Entrar');
    expect(inFront()[0]).toBe('Login');
  });
});
