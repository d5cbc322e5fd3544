import { act, fireEvent, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { navigationRef } from '@/core/navigation';
import { pickers } from '@/platform/pickers';
import { fakePlatform, ok, refuse } from '../../../../test/fakePlatform';
import { openScreens, wait } from '../../../../test/openScreens';
import { ButtonAttachmentAttendance } from './ButtonAttachmentAttendance';

const photo = { uri: 'file:///a', name: 'a.jpg', mimeType: 'image/jpeg', size: 9 };
jest.mock('@/platform/pickers', () => ({ pickers: { takePhoto: jest.fn(), readFile: jest.fn() } }));
jest.useFakeTimers();

it('reads one photo at a time, and is busy meanwhile', async () => {
  const later = () => new Promise<string>((done) => setTimeout(done, 3000, 'YQ=='));
  jest.mocked(pickers.takePhoto).mockResolvedValue(photo);
  jest.mocked(pickers.readFile).mockImplementation(later);
  await openScreens({ Vonage: () => <ButtonAttachmentAttendance isCamera /> }, { name: 'Vonage' });
  const button = screen.getByRole('button', { name: 'Enviar foto' });
  fireEvent.press(button);
  fireEvent.press(button);
  for (const time of [0, 3000]) {
    await wait(time);
    expect(button).toBeBusy();
    fireEvent.press(button);
  }
  await wait(1500);
  expect(pickers.takePhoto).toHaveBeenCalledTimes(1);
  expect(screen.getByLabelText('Descrição do arquivo')).toBeOnTheScreen();
});

it.each([
  ['reports a failed upload during the call', () => {}, 1],
  [
    'does not report a failed upload when the next call rings',
    () => navigationRef.reset({ routes: [{ name: 'CallManager' }] }),
    0,
  ],
])('%s', async (_, change, messages) => {
  jest.spyOn(Alert, 'alert').mockClear();
  jest.mocked(pickers.takePhoto).mockResolvedValue(photo);
  jest.mocked(pickers.readFile).mockResolvedValue('YQ==');
  fakePlatform({
    'POST P/atendimento/upload/anexo/5': () => new Promise((done) => setTimeout(done, 5000, refuse(500))),
  });
  await openScreens(
    { Vonage: () => <ButtonAttachmentAttendance isCamera idAtendimento={5} /> },
    { name: 'Vonage' },
  );
  fireEvent.press(screen.getByRole('button', { name: 'Enviar foto' }));
  for (const time of [0, 1500, 1500]) await wait(time);
  fireEvent.changeText(screen.getByLabelText('Descrição do arquivo'), 'Mancha');
  fireEvent.press(screen.getByRole('button', { name: 'Enviar' }));
  await wait(0);
  act(change);
  await wait(6000);
  expect(Alert.alert).toHaveBeenCalledTimes(messages);
});

it('does not offer to send a file again that has been sent', async () => {
  jest.mocked(pickers.takePhoto).mockResolvedValue(photo);
  jest.mocked(pickers.readFile).mockResolvedValue('YQ==');
  fakePlatform({ 'POST P/atendimento/upload/anexo/5': ok() });
  await openScreens(
    { Vonage: () => <ButtonAttachmentAttendance isCamera idAtendimento={5} /> },
    { name: 'Vonage' },
  );
  fireEvent.press(screen.getByRole('button', { name: 'Enviar foto' }));
  for (const time of [0, 1500, 1500]) await wait(time);
  const description = screen.getByLabelText('Descrição do arquivo');
  fireEvent.changeText(description, 'Mancha');
  fireEvent.press(screen.getByRole('button', { name: 'Enviar' }));
  await wait(0);
  // Not `fireEvent`, which ignores locked fields. In a browser, the Tab key also leads to them.
  act(() => description.props.onFocus());
  expect(screen.getByText('Anexado com sucesso')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Enviar' })).toBeNull();
});
