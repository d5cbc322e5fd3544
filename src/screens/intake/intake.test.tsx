import { act, screen, userEvent } from '@testing-library/react-native';
import { navigationRef } from '@/core/navigation';
import { showAlert } from '@/platform/alert';
import { store } from '@/store';
import { chosenClinicc } from '@/store/slices/chosenClinic';
import { cleanMedicine, storeMedicine } from '@/store/slices/medicines';
import { fakePlatform, ok, refuse } from '../../../test/fakePlatform';
import { inFront, openScreens, wait } from '../../../test/openScreens';
import AddMedicines from './medicines/AddMedicines';
import Medicines from './medicines/Medicines';
import IntakeSymptoms from './symptoms/IntakeSymptoms';
import StrongSymptoms from './symptoms/StrongSymptoms';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.useFakeTimers();

const catalogue = 'GET P/util/sintoma/listar/MEDICO/';
const symptoms = ['Tosse', 'Febre', 'Enjoo'].map((descricao, id) => ({ id, descricao }));
const params = { paymentData: { professionalTypeId: 'MEDICO' } };

const open = (name: 'Symptoms' | 'Medicines') =>
  openScreens(
    { Symptoms: IntakeSymptoms, StrongSymptoms, Medicines, AddMedicines },
    { name: 'BottomTabs' },
    { name, params },
  );
const press = async (name: string | RegExp) => {
  await userEvent.press(screen.getByRole('button', { name }));
  await wait(700);
};
const select = (name: string) => userEvent.press(screen.getByRole('checkbox', { name }));
const selectedNames = () => store.getState().simptoms.checkedSimptoms.map(({ descricao }) => descricao);
const strongestNames = () =>
  store.getState().simptoms.checkedStrongSimptoms.map(({ descricao }) => descricao);

let patient = 0;
beforeEach(() => {
  jest.mocked(showAlert).mockClear();
  patient += 1;
  store.dispatch(chosenClinicc({ idDoPaciente: patient, nome: 'Ana Souza' }, 'ana'));
  store.dispatch(cleanMedicine());
});

it('selected symptoms survive a search, and the strongest ones are cleared on return', async () => {
  fakePlatform({ [catalogue]: ok(symptoms) });
  await open('Symptoms');
  await select('Tosse');
  await userEvent.type(screen.getByLabelText('Buscar'), 'FEB');
  expect(screen.queryByRole('checkbox', { name: 'Tosse' })).toBeNull();
  await select('Febre');
  expect(selectedNames()).toEqual(['Tosse', 'Febre']);
  await press('Continuar');
  await select('Febre');
  expect(strongestNames()).toEqual(['Febre']);
  await press('Continuar');
  act(() => navigationRef.goBack());
  expect(strongestNames()).toEqual(['Febre']);
  act(() => navigationRef.goBack());
  await wait(700);
  expect(strongestNames()).toEqual([]);
  expect(selectedNames()).toEqual(['Tosse', 'Febre']);
});

it.each([['offline' as const], [refuse(400)]])(
  'the patient can continue without a list of symptoms',
  async (answer) => {
    fakePlatform({ [catalogue]: answer });
    await open('Symptoms');
    expect(showAlert).toHaveBeenCalledTimes(1);
    expect(screen.queryByRole('progressbar', { name: 'Carregando' })).toBeNull();
    await press('Continuar');
    expect(inFront()).toEqual(['Medicines', params]);
  },
);

it('the search for a medicine starts at four letters and ignores answers to older texts', async () => {
  const find = (text: string) => `GET P/util/medicamento/buscar/${text}`;
  const late = new Promise<ReturnType<typeof ok>>((done) => {
    setTimeout(done, 300, ok([{ idMedicamento: 1, nome: 'DIPIRONA' }]));
  });
  const platform = fakePlatform({
    [find('dipi')]: () => late,
    [find('dipir')]: ok([{ idMedicamento: 2, nome: 'DIPIRONA 1G' }]),
  });
  await open('Medicines');
  act(() => navigationRef.navigate('Home', { screen: 'AddMedicines' }));
  await wait(700);
  await userEvent.type(screen.getByLabelText('Medicamentos'), 'dipir');
  await wait(700);
  expect(platform.sent.map(({ route }) => route)).toEqual([find('dipi'), find('dipir')]);
  await press('Dipirona 1g');
  await press('Incluir');
  expect(inFront()[0]).toBe('Medicines');
  expect(store.getState().medicines.includedMedicines).toEqual([
    { idMedicamento: 2, nome: 'DIPIRONA 1G', periodQtd: 1, periodType: 'semanas', periodLabel: 'Semana(s)' },
  ]);
});

it('editing a medicine starts with the stored period and changes all its entries', async () => {
  fakePlatform({});
  const period = { periodQtd: 6, periodType: 'meses', periodLabel: 'Mes(es)' };
  for (const nome of ['DIPIRONA', 'DIPIRONA'])
    store.dispatch(storeMedicine({ idMedicamento: 1, nome, ...period }));
  await open('Medicines');
  await userEvent.press(screen.getAllByRole('button', { name: /6 Mes/ })[0]);
  await wait(700);
  await press('Menos');
  await press('Salvar');
  expect(screen.getAllByText('5 Mes(es)')).toHaveLength(2);
});
