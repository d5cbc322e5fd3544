import { act, render, screen } from '@testing-library/react-native';
import { AlertModal } from './AlertModal';

jest.useFakeTimers();

const message = () => screen.queryByText('Código inválido.');
const later = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const banner = (isVisible: boolean) => <AlertModal isVisible={isVisible} title="Código inválido." />;

it('closes automatically and shows again only after `isVisible` was false', () => {
  const { rerender } = render(banner(true));
  later(3000);
  later(499);
  expect(message()).toBeOnTheScreen();
  later(1);
  expect(message()).toBeNull();

  rerender(banner(true));
  later(100);
  expect(message()).toBeNull();

  rerender(banner(false));
  rerender(banner(true));
  expect(message()).toBeOnTheScreen();
});
