import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Alert } from 'react-native';
import { downloadFile } from '@/platform/files';
import { openScreens, wait } from '../../../../test/openScreens';
import { Ebook } from './Ebook';

jest.useFakeTimers();
jest.mock('@/platform/files', () => ({ downloadFile: jest.fn() }));
jest.mock('@/components/document/Document', () => ({ Document: () => null }));

function Page() {
  const [isOpen, setIsOpen] = useState(true);
  return <Ebook isVisible={isOpen} onClose={() => setIsOpen(false)} />;
}

it.each([
  ['opens the downloaded e-book, and reports a failure', true],
  ['does neither after the patient has closed the e-book', false],
])('%s', async (_, isReading) => {
  const alert = jest
    .spyOn(Alert, 'alert')
    .mockClear()
    .mockImplementation(() => {});
  let fail = () => {};
  jest.mocked(downloadFile).mockReturnValue(new Promise((_, reject) => (fail = () => reject(new Error()))));
  await openScreens({ HealthHome: Page }, { name: 'HealthHome' });
  fireEvent.press(screen.getByRole('button', { name: 'Baixar' }));
  if (!isReading) fireEvent.press(screen.getByRole('button', { name: 'Fechar' }));
  await wait(1000);
  expect(jest.mocked(downloadFile).mock.lastCall?.[0].isWanted?.()).toBe(isReading);
  fail();
  await wait(0);
  expect(alert).toHaveBeenCalledTimes(isReading ? 1 : 0);
});
