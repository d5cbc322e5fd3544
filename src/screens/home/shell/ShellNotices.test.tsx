import { act, fireEvent, screen } from '@testing-library/react-native';
import { store } from '@/store';
import { chosenClinicc } from '@/store/slices/chosenClinic';
import { fakePlatform, ok, type Reply } from '../../../../test/fakePlatform';
import { openScreens, reportSheetsOpen, wait } from '../../../../test/openScreens';
import { ShellNotices } from './ShellNotices';

let reportMissedCalls = (_: object) => {};
jest.mock('@/platform/realtime', () => ({
  firebaseApp: {
    watchValue(path: string, listener: (value: object) => void) {
      if (path.startsWith('noshow')) reportMissedCalls = listener;
      return () => {};
    },
  },
}));

const reserve = 'POST P/financeiro/reservar/pagamento/imediato';
const button = (name: string) => screen.getByRole('button', { name });

it('the notice about a missed call stays open and busy while the patient returns to the queue', async () => {
  jest.useFakeTimers();
  store.dispatch(chosenClinicc({ paciente: { id: 7 }, clinica: { id: 1 } }, 'ana'));
  const late = () => new Promise<Reply>((answer) => setTimeout(answer, 8000, ok(1)));
  const platform = fakePlatform({ [reserve]: late, 'POST P/atendimento/novo/imediato': ok(44) });
  await openScreens({ BottomTabs: ShellNotices }, { name: 'BottomTabs' });
  await wait(5000);
  act(() => reportMissedCalls({ quantidadeNoShow: 2 }));
  reportSheetsOpen();
  await wait(600);
  fireEvent.press(button('Voltar para Sala de espera'));
  await wait(0);
  // The platform may count the missed call once more meanwhile.
  act(() => reportMissedCalls({ quantidadeNoShow: 3 }));
  for (const name of ['Fechar', 'Voltar para Sala de espera', 'Suporte']) {
    expect(button(name)).toBeDisabled();
  }
  await wait(8000);
  await wait(3000);
  await wait(600);
  expect(screen.queryByRole('button', { name: 'Fechar' })).toBeNull();
  expect(platform.sent.filter(({ route }) => route === reserve)).toHaveLength(1);
});
