import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { Chip } from './Chip';
import { KairuCheckbox } from './KairuCheckbox';
import { KairuRadioButton } from './KairuRadioButton';
import { TableView } from './TableView';

const told = jest.fn();
beforeEach(() => told.mockClear());

const options = [
  { label: 'Sim', value: { id: 1 } },
  { label: 'Não', value: { id: 2 } },
];

it('a radio group tells a new choice, and knows the old one by its value', async () => {
  render(
    <KairuRadioButton
      data={options}
      selectedRadio={{ label: 'Antes', value: options[0]?.value }}
      setSelectedRadio={told}
    />,
  );
  const yes = screen.getByRole('radio', { name: 'Sim' });
  expect(yes).toBeChecked();
  await userEvent.press(yes);
  expect(told).not.toHaveBeenCalled();
  await userEvent.press(screen.getByRole('radio', { name: 'Não' }));
  expect(told.mock.calls).toEqual([[options[1]]]);
});

it.each([
  ['tells what it becomes', false, [[false]]],
  ['keeps its tick and tells nothing when it is disabled', true, []],
])('a checkbox %s', (_, disabled, calls) => {
  render(<KairuCheckbox value text="Aceito" disabled={disabled} setValue={told} />);
  fireEvent.press(screen.getByRole('checkbox', { name: 'Aceito', checked: true }));
  expect(told.mock.calls).toEqual(calls);
});

it("a chip's buttons act for themselves", async () => {
  const [remove, confirm] = [jest.fn(), jest.fn()];
  render(
    <Chip
      label="Dipirona"
      callback={told}
      leftButton
      leftButtonCallback={confirm}
      rightButton
      rightButtonCallback={remove}
    />,
  );
  await userEvent.press(screen.getByRole('button', { name: 'Remover Dipirona' }));
  expect([remove, confirm, told].map((each) => each.mock.calls.length)).toEqual([1, 0, 0]);
  await userEvent.press(screen.getByRole('checkbox', { name: 'Dipirona' }));
  expect([remove, confirm, told].map((each) => each.mock.calls.length)).toEqual([1, 0, 1]);
});

it('a table tells a pressed cell by its row and its column', async () => {
  const cell = { label: '9:30' };
  render(
    <TableView
      matrix={[{ title: 'Segunda' }, { title: 'Terça', columns: [{ label: '9:00' }, cell] }]}
      onCellPress={told}
    />,
  );
  await userEvent.press(screen.getByRole('button', { name: '9:30' }));
  expect(told.mock.calls).toEqual([[{ cell, i: 1, j: 1 }]]);
});
