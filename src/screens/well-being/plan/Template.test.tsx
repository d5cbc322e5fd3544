import { act, fireEvent, screen } from '@testing-library/react-native';
import { Alert, TextInput } from 'react-native';
import { saveAsPdf } from '@/platform/files';
import { openScreens, reportSheetsOpen, wait } from '../../../../test/openScreens';
import Template from './Template';

jest.mock('@/platform/files', () => ({ saveAsPdf: jest.fn() }));

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

it('makes one PDF at a time, however often the patient taps, and shows an alert if it fails', async () => {
  jest.useFakeTimers();
  jest.spyOn(Alert, 'alert').mockClear();
  await openScreens({ Template }, { name: 'SupportOptions' }, { name: 'Template' });
  for (const field of screen.UNSAFE_getAllByType(TextInput)) {
    fireEvent.changeText(field, 'Estudar');
  }
  press('Salvar');
  await wait(600);
  reportSheetsOpen();
  await wait(500);

  let finish = () => {};
  jest.mocked(saveAsPdf).mockReturnValueOnce(
    new Promise((done) => {
      finish = done;
    }),
  );
  press('Baixar');
  press('Baixar');
  expect(saveAsPdf).toHaveBeenCalledTimes(1);
  await act(async () => finish());

  jest.mocked(saveAsPdf).mockRejectedValueOnce(new Error('The phone is full'));
  press('Baixar');
  await wait(0);
  expect(saveAsPdf).toHaveBeenCalledTimes(2);
  expect(jest.mocked(Alert.alert).mock.lastCall?.[0]).toMatch(/plano/);
});
