import { CommonActions } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { navigationRef } from '@/core/navigation';
import { App } from '../App';

const mockDrawn: string[] = [];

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
    if (!mockDrawn.includes(text)) mockDrawn.push(text);
    return <Text>{text}</Text>;
  };
}

it('draws the screen in front of a new stack before those below it, which wait there for her return', async () => {
  render(<App />);
  await screen.findByText('Logo');
  const stack = [{ name: 'Home' }, { name: 'FAQ' }];
  act(() => navigationRef.dispatch(CommonActions.reset({ index: 1, routes: stack })));
  expect(mockDrawn).toEqual(['Logo', 'Perguntas', 'Olá, Ana']);

  act(() => navigationRef.goBack());
  expect(screen.getByText('Olá, Ana')).toBeOnTheScreen();
});
