import { CommonActions } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { navigationRef } from '@/core/navigation';
import { App } from '../App';

const mockRendered: string[] = [];

jest.mock('../navigators/rootScreens', () => ({
  rootScreens: {
    Splash: mockScreen('Logo'),
    Home: mockScreen('Olá, Ana'),
    FAQ: mockScreen('Perguntas'),
  },
}));

function mockScreen(text: string) {
  const { Text } = require('react-native');
  return () => {
    if (!mockRendered.includes(text)) mockRendered.push(text);
    return <Text>{text}</Text>;
  };
}

it('renders the top screen of a new stack first, and keeps those below it for the way back', async () => {
  render(<App />);
  await screen.findByText('Logo');
  const stack = [{ name: 'Home' }, { name: 'FAQ' }];
  act(() => navigationRef.dispatch(CommonActions.reset({ index: 1, routes: stack })));
  expect(mockRendered).toEqual(['Logo', 'Perguntas', 'Olá, Ana']);

  act(() => navigationRef.goBack());
  expect(screen.getByText('Olá, Ana')).toBeOnTheScreen();
});
