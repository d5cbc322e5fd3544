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

it('laboratories of which nothing is known are told, and can be asked for again', async () => {
  await open({ clinic: withLabs, labs: [refuse(400, 'Tente mais tarde.'), ok({ status: 'EMPTY' })] });
  expect(items()).toEqual([]);
  const [alert] = jest.mocked(showAlert).mock.lastCall ?? [];
  expect(alert).toMatchObject({ title: 'Erro', message: 'Tente mais tarde.' });
  act(() => alert?.buttons?.[1]?.onPress?.());
  await wait(100);
  expect(items()).toEqual(['Conectar laboratórios']);
});

it.each<[string, Given, string[]]>([
  ['one profile', {}, []],
  ['two profiles', { profiles: [...one, {}] }, ['Conta']],
  ['a list that came empty', { profiles: [] }, ['Conta']],
  ['a clinic that takes payment', { clinic: { flagPermiteConsultaParticular: true } }, ['Cartões']],
  [
    'laboratories that she has not connected',
    { clinic: withLabs, labs: ok({ status: 'EMPTY' }) },
    ['Conectar laboratórios'],
  ],
  ['laboratories that she has', { clinic: withLabs, labs: ok({ status: 'SUCCESS' }) }, ['Meus exames']],
  [
    'laboratories that she has allowed, whatever the platform says of them',
    { clinic: withLabs, details: { ...ana, flagAutorizacaoDadosLaboratoriais: true } },
    ['Meus exames'],
  ],
])('%s', async (_, given, shown) => {
  await open(given);
  expect(items()).toEqual(shown);
});

it('what it says of her record does not lie over a call', async () => {
  await open({}, { modalConfirmation: true });
  act(() => navigationRef.navigate('Vonage', { isSchedule: false }));
  await wait(1000);
  const news = screen.queryByText('Alteração de dados feita com sucesso!', { includeHiddenElements: true });
  expect(news).toBeNull();
});

it('says that her record was changed until she has read it, and leads home from anywhere', async () => {
  await open({}, { modalConfirmation: true });
  fireEvent.press(screen.getByText('Alteração de dados feita com sucesso!'));
  await wait(1000);
  expect(screen.queryByText('Alteração de dados feita com sucesso!')).toBeNull();
  act(() => navigationRef.goBack());
  expect(inFront()[0]).toBe('BottomTabs');
});
