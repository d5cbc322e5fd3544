import { fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions, ScrollView } from 'react-native';
import { TabView } from './TabView';

const view = (...names: string[]) => <TabView tabs={names.map((name) => ({ name, Page: null }))} />;

it('still reaches the pressed tab when another one appears before it', () => {
  render(view('Orientação', 'Anexos'));
  const { scrollTo } = screen.UNSAFE_getByType(ScrollView).instance;
  fireEvent.press(screen.getByRole('tab', { name: 'Anexos' }));
  screen.rerender(view('Orientação', 'Pagamento', 'Anexos'));

  const { width } = Dimensions.get('window');
  expect(jest.mocked(scrollTo).mock.calls).toEqual([
    [{ x: width, animated: true }],
    [{ x: 2 * width, animated: false }],
  ]);
});
