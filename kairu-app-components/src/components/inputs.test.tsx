import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { View } from 'react-native';
import { Dropdown } from './Dropdown';
import { KairuInput } from './KairuInput';
import { SearchBox } from './SearchBox';

jest.useFakeTimers();

const told = jest.fn();
beforeEach(() => told.mockClear());

const missing = () => screen.queryByText('Este campo é obrigatório');
const type = (field: Parameters<typeof fireEvent>[0], text: string) =>
  fireEvent(field, 'change', { nativeEvent: { text, selection: { end: text.length } } });
const leave = (field: Parameters<typeof fireEvent>[0]) => {
  fireEvent(field, 'focus');
  fireEvent(field, 'blur');
};

describe('KairuInput', () => {
  const field = () => screen.getByLabelText('CPF');

  it.each<[string, Parameters<typeof KairuInput>[0], boolean]>([
    ['an empty field is missed', {}, true],
    ['a filled one is not', { value: '1' }, false],
    ['the meter takes the place of the message', { passwordStrength: 'weak' }, false],
  ])('%s', (_, props, isMissed) => {
    render(<KairuInput label="CPF" required {...props} />);
    leave(field());
    expect(missing() !== null).toBe(isMissed);
    fireEvent(field(), 'focus');
    expect(missing()).toBeNull();
  });

  it('a text that its owner has filled in is not missing', () => {
    render(<KairuInput label="CPF" required value="" />);
    screen.rerender(<KairuInput label="CPF" required value="Ana" />);
    leave(field());
    expect(missing()).toBeNull();
  });

  it("shows the owner's CPF as it is written, and tells what is typed the same way", () => {
    render(<KairuInput label="CPF" maskType="cpf" value="" onChangeText={told} />);
    screen.rerender(<KairuInput label="CPF" maskType="cpf" value="12345678901" onChangeText={told} />);
    expect(field().props.value).toBe('123.456.789-01');
    type(field(), '1234');
    expect(told).toHaveBeenLastCalledWith('123.4');
  });

  it.each([
    ['its own label', { iconLabel: 'Calendário', label: 'Nascimento' }, 'Calendário'],
    ['the label of the field', { label: 'Nascimento', placeholder: '01/01/2000' }, 'Nascimento'],
    ['the placeholder', { placeholder: 'Data de nascimento' }, 'Data de nascimento'],
  ])('names the icon after %s', (_, props, name) => {
    render(<KairuInput {...props} icon={{ uri: 'icon' }} rightComponent={<View />} handlePress={told} />);
    fireEvent.press(screen.getByRole('button', { name }));
    expect(told).toHaveBeenCalled();
  });
});

describe('SearchBox', () => {
  const found = [{ value: 'Pediatria' }, { value: 'Psicologia' }];

  function Search() {
    const [text, setText] = useState('');
    const [chosen, setChosen] = useState({ value: '' });
    return (
      <SearchBox
        label="Especialidade"
        value={text}
        onChangeText={setText}
        filteredData={found}
        selectedFilter={chosen}
        onSelectFilter={setChosen}
        unSelectFilter={() => setChosen({ value: '' })}
      />
    );
  }

  it('suggests once something is typed, and shows the choice in its place', () => {
    render(<Search />);
    expect(screen.queryByText('Pediatria')).toBeNull();
    type(screen.getByLabelText('Especialidade'), 'p');
    fireEvent.press(screen.getByRole('button', { name: 'Pediatria' }));
    expect(screen.queryByLabelText('Especialidade')).toBeNull();
    expect(screen.queryByText('Psicologia')).toBeNull();
    fireEvent.press(screen.getByRole('button', { name: 'Remover Pediatria' }));
    expect(screen.getByLabelText('Especialidade').props.value).toBe('p');
  });

  it.each([
    ['an empty text', '', true],
    ['no text at all', undefined, false],
  ])('%s is missing: %#', (_, value, isMissed) => {
    render(<SearchBox label="Especialidade" required value={value} />);
    leave(screen.getByLabelText('Especialidade'));
    expect(missing() !== null).toBe(isMissed);
  });
});

describe('Dropdown', () => {
  const options = ['Acre', 'Bahia'].map((label) => ({ label, value: label }));

  it('tells the choice with its place behind the placeholder', () => {
    render(<Dropdown options={options} onValueSelected={told} onClose={told} />);
    fireEvent.press(screen.getByRole('button', { name: 'Selecione' }));
    act(() => jest.advanceTimersByTime(1000));
    fireEvent.press(screen.getByRole('radio', { name: 'Bahia' }));
    expect(told.mock.calls).toEqual([[], ['Bahia', 2]]);
  });
});
