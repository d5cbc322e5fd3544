import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ClinicData, PatientDetails, ProfileEntry } from '@/core/api/types';
import { navigationRef } from '@/core/navigation';
import { showAlert } from '@/platform/alert';
import { store } from '@/store';
import { signInSuccess, signOut } from '@/store/slices/auth';
import { chosenClinicc } from '@/store/slices/chosenClinic';
import { storeClinicConfig } from '@/store/slices/clinicConfig';
import { fakePlatform, ok, refuse } from '../../../../test/fakePlatform';
import { inFront, openScreens, wait } from '../../../../test/openScreens';
import ProfileMenu from './ProfileMenu';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.useFakeTimers();

const status = 'GET P/exames-laboratoriais/lirta/status-integracao/';
const withLabs: ClinicData = { flagHabilitarPacienteConectarComLaboratoriosLirta: true };
const ana: PatientDetails = { id: 7, nome: 'Ana Souza' };
const one: ProfileEntry[] = [{ usuario: { paciente: { id: 7 } } }];

type Given = {
  clinic?: ClinicData;
  details?: PatientDetails;
  profiles?: ProfileEntry[];
  labs?: Parameters<typeof fakePlatform>[0][string];
};

async function open(
  { clinic = {}, details = ana, profiles = one, labs = refuse(500) }: Given,
  params?: object,
) {
  store.dispatch(signOut());
  store.dispatch(
    signInSuccess({ token: 'ana', user: {}, multiUserLength: profiles.length, multiUser: profiles }),
  );
  store.dispatch(chosenClinicc({ nome: 'ana souza', paciente: { id: 7 } }, 'ana'));
  store.dispatch(storeClinicConfig(clinic));
  const platform = fakePlatform({
    'GET R/paciente/detalhar/7': ok(details),
    'GET P/financeiro/cartoes/listar': ok([]),
    [status]: labs,
  });
  await openScreens({ Profile: ProfileMenu }, { name: 'BottomTabs' }, { name: 'Profile', params });
  return platform;
}
const items = () =>
  ['Cartões', 'Conta', 'Conectar laboratórios', 'Meus exames'].filter((title) => screen.queryByText(title));

beforeEach(() => jest.clearAllMocks());

it('shows an alert with a retry if the status of the laboratories could not be loaded', async () => {
  await open({ clinic: withLabs, labs: [refuse(400, 'Tente mais tarde.'), ok({ status: 'EMPTY' })] });
  expect(items()).toEqual([]);
  const [alert] = jest.mocked(showAlert).mock.lastCall ?? [];
  expect(alert).toMatchObject({ title: 'Erro', message: 'Tente mais tarde.' });
  act(() => alert?.buttons?.[1]?.onPress?.());
  await wait(100);
  expect(items()).toEqual(['Conectar laboratórios']);
});

it.each<[string, Given, string[]]>([
  ['only the usual items with one profile', {}, []],
  ['the change of account with two profiles', { profiles: [...one, {}] }, ['Conta']],
  ['the change of account if the list of profiles is empty', { profiles: [] }, ['Conta']],
  ['the cards if the clinic takes payment', { clinic: { flagPermiteConsultaParticular: true } }, ['Cartões']],
  [
    'the way to connect laboratories if none is connected',
    { clinic: withLabs, labs: ok({ status: 'EMPTY' }) },
    ['Conectar laboratórios'],
  ],
  [
    'the exams if laboratories are connected',
    { clinic: withLabs, labs: ok({ status: 'SUCCESS' }) },
    ['Meus exames'],
  ],
  [
    'the exams if the patient has authorised the laboratories, whatever their status is',
    { clinic: withLabs, details: { ...ana, flagAutorizacaoDadosLaboratoriais: true } },
    ['Meus exames'],
  ],
])('shows %s', async (_, given, shown) => {
  await open(given);
  expect(items()).toEqual(shown);
});

it('hides the message about the changed record during a call', async () => {
  await open({}, { modalConfirmation: true });
  act(() => navigationRef.navigate('Vonage', { isSchedule: false }));
  await wait(1000);
  const news = screen.queryByText('Alteração de dados feita com sucesso!', { includeHiddenElements: true });
  expect(news).toBeNull();
});

it('shows the message about the changed record until it is tapped, and goes back to the home screen', async () => {
  await open({}, { modalConfirmation: true });
  fireEvent.press(screen.getByText('Alteração de dados feita com sucesso!'));
  await wait(1000);
  expect(screen.queryByText('Alteração de dados feita com sucesso!')).toBeNull();
  act(() => navigationRef.goBack());
  expect(inFront()[0]).toBe('BottomTabs');
});
