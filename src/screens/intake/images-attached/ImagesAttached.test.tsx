import { fireEvent, screen } from '@testing-library/react-native';
import { store } from '@/store';
import { selectAttachments } from '@/store/slices/attachments';
import { inFront, openScreens, wait } from '../../../../test/openScreens';
import ImagesAttached from './ImagesAttached';

jest.useFakeTimers();

async function attach() {
  fireEvent.press(screen.getByRole('button', { name: 'Anexar arquivos' }));
  await wait(0);
}

it('stores files for the waiting room only when each has a caption', async () => {
  const params = { items: [{ idAnexo: 'a' }, { idAnexo: 'b' }], way: 'waitingRoom' };
  await openScreens({ ImagesAttached }, { name: 'BottomTabs' }, { name: 'ImagesAttached', params });
  const captions = screen.getAllByLabelText('Defina a legenda da foto');
  fireEvent.changeText(captions[0], 'Mancha');
  await attach();
  expect(screen.getAllByText('Campo obrigatório')).toHaveLength(1);
  expect(selectAttachments(store.getState())).toEqual([]);
  fireEvent.changeText(captions[1], 'Exame');
  await attach();
  expect(inFront()[0]).toBe('WaitingRoom');
  expect(selectAttachments(store.getState())).toMatchObject([{ legenda: 'Mancha' }, { legenda: 'Exame' }]);
});
