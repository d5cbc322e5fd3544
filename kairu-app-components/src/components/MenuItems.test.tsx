/*
 * Drives the menu by its accessible buttons alone, first to check that one item at most is open
 * and that closing the menu collapses it, then to check the handlers of plain items.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { MenuItems } from './MenuItems';

jest.useFakeTimers();

const [goHome, goToBooked, leave] = [jest.fn(), jest.fn(), jest.fn()];
const items = [
  { label: 'Início', onPress: goHome },
  { label: 'Consultas', subItems: [{ label: 'Agendadas', onPress: goToBooked }] },
  { label: 'Exames', subItems: [{ label: 'Resultados' }] },
  { label: 'Sair', onPress: leave, subItems: [] },
];
const menu = (isShown: boolean) => <MenuItems items={items} menuShown={isShown} />;

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * Finds only what screen readers can reach, so a collapsed sub-item counts as absent although it
 * is still mounted.
 */
const isThere = (name: string) => screen.queryByRole('button', { name }) !== null;

it('opens one item at a time, and closes it with the menu', () => {
  render(menu(true));
  press('Consultas');
  expect(isThere('Agendadas')).toBe(true);
  press('Agendadas');
  expect(goToBooked).toHaveBeenCalledTimes(1);
  press('Exames');
  expect([isThere('Agendadas'), isThere('Resultados')]).toEqual([false, true]);

  screen.rerender(menu(false));
  expect(screen.queryAllByRole('button')).toEqual([]);
  screen.rerender(menu(true));
  expect([isThere('Exames'), isThere('Resultados')]).toEqual([true, false]);
});

it('calls the handler of an item without sub-items', () => {
  render(menu(true));
  press('Início');
  // This item has an empty list of sub-items, which must count as having none.
  press('Sair');
  expect([goHome, leave].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});
