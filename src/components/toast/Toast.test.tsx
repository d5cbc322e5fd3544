import { act, render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { Button } from '../button/Button';
import { Toast } from './Toast';

jest.useFakeTimers();

function Screen() {
  const [isShown, setIsShown] = useState(true);
  return (
    <>
      <Button title="Enviar" onPress={() => setIsShown(true)} />
      <Toast show={isShown} close={() => setIsShown(false)} message="Código enviado." />
    </>
  );
}

const message = () => screen.queryByText('Código enviado.');
const later = (ms: number) => act(() => jest.advanceTimersByTime(ms));

it('shows a second message for the full time after the first one was closed', async () => {
  render(<Screen />);
  later(2000);
  await userEvent.press(screen.getByRole('button', { name: 'Fechar' }));
  later(1000);
  expect(message()).toBeNull();

  await userEvent.press(screen.getByRole('button', { name: 'Enviar' }));
  later(5400);
  expect(message()).toBeOnTheScreen();
  later(100);
  later(500);
  expect(message()).toBeNull();
});
