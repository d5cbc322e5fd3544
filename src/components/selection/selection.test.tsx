import { render, screen, userEvent } from '@testing-library/react-native';
import { type ComponentProps, useState } from 'react';
import { waitForTaps } from '../../../test/waitForTaps';
import { Checkbox } from './Checkbox';
import { Picker } from './Picker';
import { RadioButton } from './RadioButton';

jest.useFakeTimers();

const states = [
  { label: 'Acre', value: 'AC' },
  { label: 'Bahia', value: 'BA' },
  { label: 'Ceará', value: 'CE' },
];

describe('Picker', () => {
  const onValueSelected = jest.fn();
  const show = (props: Partial<ComponentProps<typeof Picker>>) =>
    render(<Picker label="Estado" options={states} onValueSelected={onValueSelected} {...props} />);
  const field = () => screen.getByRole('button', { name: /^Estado/ });
  const choose = async (name: string) => {
    await userEvent.press(field());
    await waitForTaps();
    await userEvent.press(screen.getByRole('radio', { name }));
  };

  beforeEach(() => onValueSelected.mockClear());

  it.each<[about: string, props: Partial<ComponentProps<typeof Picker>>, entry: string, reported: unknown[]]>(
    [
      ['counts the entry for "no choice" as the first one', {}, 'Ceará', ['CE', 3]],
      ['reports null when the patient removes the choice', { value: 'BA' }, 'Selecione', [null, 0]],
      [
        'uses `initialValue` as the entry for "no choice"',
        { initialValue: { label: 'Outro', value: 'XX' }, value: null },
        'Outro',
        ['XX', 0],
      ],
    ],
  )('%s', async (_, props, entry, reported) => {
    show(props);
    await choose(entry);
    expect(onValueSelected).toHaveBeenCalledWith(...reported);
  });

  it.each<[about: string, props: Partial<ComponentProps<typeof Picker>>, shown: string]>([
    ['shows the option of its value', { value: 'BA' }, 'Bahia'],
    ['shows no choice for an empty value', { value: '', placeholder: 'Escolha' }, 'Escolha'],
    ['shows no choice for a value that no option has', { value: 'ZZ' }, 'Selecione'],
  ])('%s', (_, props, shown) => {
    show(props);
    expect(screen.getByRole('button', { name: shown })).toBeVisible();
  });

  it('remembers the choice if the parent passes no value', async () => {
    show({});
    await choose('Bahia');
    expect(screen.getByRole('button', { name: 'Bahia' })).toBeVisible();
  });
});

describe('Checkbox', () => {
  function Form(props: { disabled?: boolean; editable?: boolean }) {
    const [value, setValue] = useState(true);
    return <Checkbox text="Aceito" value={value} setValue={setValue} {...props} />;
  }
  const box = () => screen.getByRole('checkbox', { name: 'Aceito' });

  it('loses its tick when it is disabled, and does not get it back', async () => {
    const { rerender } = render(<Form />);
    expect(box()).toBeChecked();
    rerender(<Form disabled />);
    expect(box()).not.toBeChecked();
    await userEvent.press(box());
    rerender(<Form />);
    expect(box()).not.toBeChecked();
    await userEvent.press(box());
    expect(box()).toBeChecked();
  });

  it('keeps its value while it cannot be edited', async () => {
    render(<Form editable={false} />);
    await userEvent.press(box());
    expect(box()).toBeChecked();
  });
});

describe('RadioButton', () => {
  it('reports an empty choice at first, even with an initial choice, and then each new choice', async () => {
    const selectedRadio = jest.fn();
    render(<RadioButton data={states} selectedRadio={selectedRadio} initial={1} />);
    expect(selectedRadio.mock.calls).toEqual([[{ label: '', value: '' }]]);
    expect(screen.getByRole('radio', { name: 'Acre' })).toBeChecked();

    await userEvent.press(screen.getByRole('radio', { name: 'Bahia' }));
    await userEvent.press(screen.getByRole('radio', { name: 'Bahia' }));
    expect(selectedRadio.mock.calls.slice(1)).toEqual([[states[1]]]);
    expect(screen.getByRole('radio', { name: 'Acre' })).not.toBeChecked();
  });

  it('shows its initial choice read-only if it is disabled', async () => {
    const selectedRadio = jest.fn();
    render(<RadioButton data={states} selectedRadio={selectedRadio} initial={2} disabled />);
    await userEvent.press(screen.getByRole('radio', { name: 'Acre' }));
    expect(screen.getByRole('radio', { name: 'Bahia' })).toBeChecked();
    expect(selectedRadio).toHaveBeenCalledTimes(1);
  });
});
