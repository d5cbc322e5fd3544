import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Modal, Pressable } from 'react-native';
import { ModalCard } from './ModalCard';

jest.useFakeTimers();

it('opens again until it shows, because iOS drops a modal that opens behind another one', () => {
  const onMount = jest.fn();
  const Message = () => {
    useEffect(onMount, []);
    return null;
  };
  const wait = () => act(() => jest.advanceTimersByTime(5000));
  render(
    <ModalCard isVisible>
      <Message />
    </ModalCard>,
  );

  wait();
  expect(onMount.mock.calls.length).toBeGreaterThan(1);

  fireEvent(screen.UNSAFE_getByType(Modal), 'show');
  onMount.mockClear();
  wait();
  expect(onMount).not.toHaveBeenCalled();
});

it('ignores presses on a card when the card below it closes', () => {
  const accept = jest.fn();
  const cards = (isVisible: boolean) => (
    <ModalCard isVisible={isVisible}>
      <ModalCard isVisible>
        <Pressable role="button" aria-label="Accept" onPress={accept} />
      </ModalCard>
    </ModalCard>
  );
  const view = render(cards(true));
  fireEvent(screen.UNSAFE_getByType(Modal), 'show');
  act(() => jest.advanceTimersByTime(1000));
  const button = screen.getByRole('button', { name: 'Accept' });
  fireEvent.press(button);
  expect(accept).toHaveBeenCalledTimes(1);

  view.rerender(cards(false));
  fireEvent.press(button);
  expect(accept).toHaveBeenCalledTimes(1);
});
