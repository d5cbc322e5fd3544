import { act, render, screen } from '@testing-library/react-native';
import * as appState from '@/platform/appState';
import { HeadlessCheck } from './HeadlessCheck';

jest.mock('@/platform/appState');
jest.mock('../App', () => ({ App: () => 'Velmora' }));

it('renders nothing if a push message has started the app, until the patient opens it', () => {
  const { currentAppState, watchAppState } = jest.mocked(appState);
  currentAppState.mockReturnValue('background');
  render(<HeadlessCheck isHeadless />);
  expect(screen.toJSON()).toBeNull();

  currentAppState.mockReturnValue('active');
  act(() => watchAppState.mock.calls[0]?.[0]('active'));
  expect(screen.toJSON()).toBe('Velmora');
});
