import { fireEvent, screen } from '@testing-library/react-native';
import { pickers } from '@/platform/pickers';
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
