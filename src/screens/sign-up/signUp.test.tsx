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
let robotPage: WebPageProps | undefined;
jest.mock('@/platform/webPage', () => {
  const { useEffect }: typeof import('react') = require('react');
  return {
    WebPage(props: WebPageProps) {
      useEffect(() => {
        robotPage = props;
        return () => {
          robotPage = undefined;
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
const checkPlan = `POST ${P('/valida-prosseguimento-cadastro')}`;
const card = `POST ${P('/verifica-elegibilidade')}`;
const holder = (cpf: string) => `GET ${P(`/validar-titular-cadastrado/7/${cpf}`)}`;
const register = `POST ${P('')}`;

const signup = () => selectSignup(store.getState());
const button = (name: string | RegExp) => screen.getByRole('button', { name });
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
async function press(name: string | RegExp, role: 'button' | 'checkbox' | 'radio' = 'button') {
  await userEvent.press(screen.getByRole(role, { name }));
  // Sheets need time to close, and new content ignores taps at first.
  await wait(1200);
}
async function passRobots() {
  await press('Não sou um robô', 'checkbox');
  act(() => robotPage?.onMessage?.('captcha'));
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

const enterPlan = () => {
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

describe('the login deletes the data of the sign-up', () => {
  const empty = { step: 1, id: '', cpf: '', name: '', birthday: '', contacts: { email: '', phone: '' } };
  const loseAnswer = async () => {
    type('senha', 'saude123');
    type('Confirmar senha', 'saude123');
    await press('Criar senha');
    await press('Entrar');
  };
  it.each<[string, SignUpStep, () => unknown]>([
    ['after a registration without an answer', 'password', loseAnswer],
    ['after going back', 'document', () => press('Voltar')],
    ['after opening a link', 'review', () => act(() => navigationRef.navigate('Auth', { screen: 'Login' }))],
  ])('%s', async (_, step, leave) => {
    fakePlatform({ [register]: 'offline' });
    await openAt(step);
    await leave();
    await wait(0);
    expect(inFront()[0]).toBe('Login');
    expect(signup()).toMatchObject(empty);
  });
});

it.each(Object.entries({ NewSignup, NewSignupFlow, UpdateSignupData, SignupSuccess, SignupFailure }))(
  '%s does not show the id of a patient whose session was not restored',
  async (name, component) => {
    store.dispatch(chosenClinicc({ idDoPaciente: 9014 }, 'carlos'));
    await openScreens({ [name]: component }, { name: name as 'NewSignup' });
    await wait(1000);
    expect(screen.getByText(/Versão/)).toBeOnTheScreen();
    expect(screen.queryByText(/9014/)).toBeNull();
  },
);

describe('the step for the CPF', () => {
  it('ignores a late answer about an earlier CPF', async () => {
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

  it('shows that the reCAPTCHA check has failed, and can repeat it', async () => {
    fakePlatform({ [accounts]: 'offline' });
    await openAt('document');
    type('CPF', '529.982.247-25');
    await press('Não sou um robô', 'checkbox');
    act(() => robotPage?.onMessage?.('error'));
    expect(screen.getByRole('alert')).toHaveTextContent(/Ocorreu um erro/);
    expect(screen.getByRole('checkbox')).not.toBeChecked();

    // The app could not find out whether there is an account. The patient can still create one.
    await passRobots();
    await press('Continuar');
    expect(signup()).toMatchObject({ step: 2, cpf: '529.982.247-25' });
  });

  it('shows an error instead of the reCAPTCHA check if there is no CPF', async () => {
    await openAt('document');
    await press('Não sou um robô', 'checkbox');
    expect(screen.getByText('CPF inválido')).toBeVisible();
    expect(robotPage).toBeUndefined();
  });
});

describe('the step for the code', () => {
  const field = () => screen.getByLabelText('Informe o código de validação');

  it('shows why no code was sent, and can request another one at once', async () => {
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
    expect(signup().id).toBe('p2');
    expect(button('Reenviar código')).toBeDisabled();
    await wait(76_000);
    expect(button('Reenviar código')).toBeEnabled();
  });

  it.each([
    ['no answer', 'offline'],
    ['a server error', refuse(500)],
  ] as const)('can check the same code again after %s', async (_, trouble) => {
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
    expect(signup().step).toBe(6);
  });

  it('is locked while the code is being checked, and ignores a late answer if the patient has gone back', async () => {
    fakePlatform({ [sendCode]: ok({ id: 'p2' }), [checkCode]: late(ok({})) });
    await openAt('code');
    await press('Por SMS');
    fireEvent.changeText(field(), 'ab12cd');
    expect(field()).toBeDisabled();
    act(() => navigationRef.goBack());
    await wait(10_000);
    expect(signup().step).toBe(4);
  });
});

describe('the steps for the health plan', () => {
  async function choosePlan() {
    await wait(0);
    type('Plano de saúde', 'total');
    await press('Saúde Total', 'checkbox');
    await press('Continuar');
  }
  const list = ok([{ idClinica: 7, nome: 'Saúde Total' }]);

  it('end the sign-up if the plan does not allow it, but not after a server error', async () => {
    fakePlatform({ [plans]: list, [checkPlan]: [refuse(503), ok(false)] });
    await openAt('plan');
    await choosePlan();
    expect(showAlert).toHaveBeenCalledTimes(1);
    expect(signup().step).toBe(7);

    await press('Continuar');
    expect(screen.getByText('Entre em contato com seu plano')).toBeVisible();
    await press('Ok, entendi');
    expect(inFront()[0]).toBe('Login');
    expect(signup()).toMatchObject({ step: 1, name: '' });
  });

  it('offer a retry if the plans could not be loaded', async () => {
    fakePlatform({ [plans]: ['offline', refuse(400), list], [checkPlan]: ok(true) });
    await openAt('plan');
    await press('Tentar novamente');
    expect(showAlert).not.toHaveBeenCalled();
    await press('Tentar novamente');
    await choosePlan();
    expect(signup()).toMatchObject({ step: 8, clinicId: 7, healthInsurance: 'Saúde Total' });
  });

  it('show why the plan has refused a card and clear its number, but keep the number after a lost answer', async () => {
    enterPlan();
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

  it('link a dependant to the holder, until the patient chooses to be the holder', async () => {
    enterPlan();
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
    expect(signup().titularData).toEqual({ id: 3, name: 'Eva Lima', cpf: '123.456.789-09' });

    await press('Voltar');
    await press('Continuar');
    expect(screen.getByText('Vínculo: Titular')).toBeVisible();
    expect(signup().titularData.id).toBe('');
  });

  it('delete the data of a plan if the patient continues without one', async () => {
    enterPlan();
    store.dispatch(setTitularData({ titularData: { id: 3, name: 'Eva Lima' } }));
    await openAt('planQuestion');
    await press('Não tenho plano de saúde');
    expect(screen.getByText('Conferência de dados')).toBeVisible();
    await press('Confirmar dados');
    expect(signup()).toMatchObject({
      step: 11,
      clinicId: '2',
      hasHealthInsurance: false,
      healthInsurance: '',
      healthInsuranceNumber: '',
      titularData: { id: '' },
    });
  });

  it.each([
    ['keep the clinic of the plan', true, 7],
    ['keep the clinic for patients without a plan', false, '2'],
  ])('return to the review after a correction, and %s', async (_, hasPlan, clinicId) => {
    if (hasPlan) enterPlan();
    await openAt(hasPlan ? 'review' : 'planQuestion');
    if (!hasPlan) await press('Não tenho plano de saúde');
    await press('Atualizar meus dados');
    type('Nome (obrigatório)', 'Bia');
    expect(button('Salvar atualizações')).toBeDisabled();
    type('Nome (obrigatório)', 'Bia Sá');
    await press('Salvar atualizações');
    expect(screen.getByText('Nome civil: Bia Sá')).toBeVisible();
    expect(signup()).toMatchObject({ step: 10, clinicId });
  });
});

describe('the registration', () => {
  async function create() {
    type('senha', 'saude123');
    type('Confirmar senha', 'saude123');
    await press('Criar senha');
  }

  it('greets the new patient by name, and deletes the data of the sign-up afterwards', async () => {
    enterPlan();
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
    expect(signup()).toMatchObject({ step: 1, cpf: '' });
  });

  it('offers a retry, and also the login once a lost answer may have created the account', async () => {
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
