import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ModalCard } from './ModalCard';

jest.useFakeTimers();

const messages = (isFirstOpen: boolean) => (
  <>
    <ModalCard isVisible={isFirstOpen}>
      <Text>Sem conexão</Text>
    </ModalCard>
    <ModalCard isVisible>
      <Text>Senha inválida</Text>
    </ModalCard>
  </>
);

it('an iPhone, which has room for one message, shows the second when the first has gone', () => {
  const { rerender } = render(messages(true));
  expect(screen.getByText('Sem conexão')).toBeOnTheScreen();
  expect(screen.queryByText('Senha inválida')).toBeNull();

  rerender(messages(false));
  act(() => jest.advanceTimersByTime(300));

  expect(screen.queryByText('Sem conexão')).toBeNull();
  expect(screen.getByText('Senha inválida')).toBeOnTheScreen();
});
