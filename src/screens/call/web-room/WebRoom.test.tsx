import { act } from '@testing-library/react-native';
import { store } from '@/store';
import { chosenClinicc } from '@/store/slices/chosenClinic';
import { fakePlatform } from '../../../../test/fakePlatform';
import { inFront, openScreens, wait } from '../../../../test/openScreens';
import WebRoom from './WebRoom';

jest.useFakeTimers();
jest.mock('@/platform/webPage', () => ({ WebPage: () => null }));

const mockNodes = new Map<string, (value: unknown) => void>();
jest.mock('@/platform/realtime', () => ({
  firebaseApp: {
    watchValue(path: string, listener: (value: unknown) => void) {
      mockNodes.set(path, listener);
      return () => {};
    },
  },
}));

const running = { idAtendimento: 9, statusFila: 'CHAMADA ATIVA' };

it.each([
  ['says that it is over', { chamada: { ...running, statusFila: 'CHAMADA_ENCERRADA' } }],
  ['is gone', null],
])(
  'the room closes once the record of its consultation %s, for nothing else leads out of it',
  async (_, record) => {
    store.dispatch(chosenClinicc({ paciente: { id: 7 }, clinica: { id: 1 } }, 'ana'));
    fakePlatform({});
    const params = {
      idAtendimento: 9,
      nomeProfissional: 'Helena Prado',
      zoomMeetingUrl: 'https://room.example/9',
    };
    await openScreens({ Torvix: WebRoom }, { name: 'Torvix', params });
    await wait(1000);
    const tell = async (value: unknown) => {
      act(() => mockNodes.get('filaAtendimento/1/imediato/7')?.(value));
      await wait(2000);
    };
    await tell({ chamada: running });
    expect(inFront()[0]).toBe('Torvix');
    await tell(record);
    expect(inFront()[0]).toBe('RateUs');
  },
);
