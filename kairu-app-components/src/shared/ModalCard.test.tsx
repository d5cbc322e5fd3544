import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Modal } from 'react-native';
import { ModalCard } from './ModalCard';

jest.useFakeTimers();

it('on an iPhone, which drops a modal that comes behind another one, it is tried until it shows', () => {
  const onTry = jest.fn();
  const Message = () => {
    useEffect(onTry, []);
    return null;
  };
  const wait = () => act(() => jest.advanceTimersByTime(5000));
  render(
    <ModalCard isVisible>
      <Message />
    </ModalCard>,
  );

  wait();
  expect(onTry.mock.calls.length).toBeGreaterThan(1);

  fireEvent(screen.UNSAFE_getByType(Modal), 'show');
  onTry.mockClear();
  wait();
  expect(onTry).not.toHaveBeenCalled();
});
