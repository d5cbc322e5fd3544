/*
 * Checks with fake timers that the toast asks to be closed once per showing, either when its time
 * is up or when the patient closes it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { KairuToast } from './KairuToast';

jest.useFakeTimers();

const closeToast = jest.fn();
const toast = (visible: boolean) => (
  <KairuToast
    danger
    label="Não foi enviado"
    visible={visible}
    autoCloseDuration={3000}
    closeToast={closeToast}
  />
);
const later = (ms: number) => act(() => jest.advanceTimersByTime(ms));

beforeEach(() => closeToast.mockClear());

it('stays open for its full time each time it is shown', () => {
  render(toast(true));
  later(1000);
  screen.rerender(toast(false));
  later(1000);
  // Shown again at 2000 ms. A timer left from the first showing would fire at 3000 ms, within the
  // wait below, and fail the test.
  screen.rerender(toast(true));
  later(2999);
  expect(closeToast).not.toHaveBeenCalled();
  later(1);
  expect(closeToast).toHaveBeenCalledTimes(1);
});

it('calls `closeToast` once when the patient closes it early', () => {
  render(toast(true));
  later(1000);
  fireEvent.press(screen.getByRole('button', { name: 'Fechar' }));
  later(5000);
  expect(closeToast).toHaveBeenCalledTimes(1);
});
