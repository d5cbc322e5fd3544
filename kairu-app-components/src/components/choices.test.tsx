import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { Chip } from './Chip';
import { KairuCheckbox } from './KairuCheckbox';
import { KairuRadioButton } from './KairuRadioButton';
import { TableView } from './TableView';

const onChange = jest.fn();
beforeEach(() => onChange.mockClear());

const options = [
  { label: 'Sim', value: { id: 1 } },
  { label: 'Não', value: { id: 2 } },
];

it('a radio group reports only a new choice, and compares options by value', async () => {
  render(
    <KairuRadioButton
      data={options}
      selectedRadio={{ label: 'Antes', value: options[0]?.value }}
      setSelectedRadio={onChange}
    />,
  );
  const yes = screen.getByRole('radio', { name: 'Sim' });
  expect(yes).toBeChecked();
  await userEvent.press(yes);
  expect(onChange).not.toHaveBeenCalled();
  await userEvent.press(screen.getByRole('radio', { name: 'Não' }));
  expect(onChange.mock.calls).toEqual([[options[1]]]);
});

it.each([
  ['reports its new state', false, [[false]]],
  ['stays ticked and reports nothing while it is disabled', true, []],
])('a checkbox %s', (_, disabled, calls) => {
  render(<KairuCheckbox value text="Aceito" disabled={disabled} setValue={onChange} />);
  fireEvent.press(screen.getByRole('checkbox', { name: 'Aceito', checked: true }));
  expect(onChange.mock.calls).toEqual(calls);
});

it("a press on one of a chip's buttons does not press the chip", async () => {
  const [remove, confirm] = [jest.fn(), jest.fn()];
  render(
    <Chip
      label="Dipirona"
      callback={onChange}
      leftButton
      leftButtonCallback={confirm}
      rightButton
      rightButtonCallback={remove}
    />,
  );
  await userEvent.press(screen.getByRole('button', { name: 'Remover Dipirona' }));
  expect([remove, confirm, onChange].map((each) => each.mock.calls.length)).toEqual([1, 0, 0]);
  await userEvent.press(screen.getByRole('checkbox', { name: 'Dipirona' }));
  expect([remove, confirm, onChange].map((each) => each.mock.calls.length)).toEqual([1, 0, 1]);
});

it('a table reports the row and the column of a pressed cell', async () => {
  const cell = { label: '9:30' };
  render(
    <TableView
      matrix={[{ title: 'Segunda' }, { title: 'Terça', columns: [{ label: '9:00' }, cell] }]}
      onCellPress={onChange}
    />,
  );
  await userEvent.press(screen.getByRole('button', { name: '9:30' }));
  expect(onChange.mock.calls).toEqual([[{ cell, i: 1, j: 1 }]]);
});
