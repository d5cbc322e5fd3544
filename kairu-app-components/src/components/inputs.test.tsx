import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { View } from 'react-native';
import { Dropdown } from './Dropdown';
import { KairuInput } from './KairuInput';
import { SearchBox } from './SearchBox';

jest.useFakeTimers();

const onChange = jest.fn();
beforeEach(() => onChange.mockClear());

const requiredMessage = () => screen.queryByText('Este campo é obrigatório');
const type = (field: Parameters<typeof fireEvent>[0], text: string) =>
  fireEvent(field, 'change', { nativeEvent: { text, selection: { end: text.length } } });
const leave = (field: Parameters<typeof fireEvent>[0]) => {
  fireEvent(field, 'focus');
  fireEvent(field, 'blur');
};

describe('KairuInput', () => {
  const field = () => screen.getByLabelText('CPF');

  it.each<[string, Parameters<typeof KairuInput>[0], boolean]>([
    ['shows a message below an empty required field', {}, true],
    ['shows no message below a filled field', { value: '1' }, false],
    ['shows no message below a field with a strength meter', { passwordStrength: 'weak' }, false],
  ])('%s', (_, props, isMissed) => {
    render(<KairuInput label="CPF" required {...props} />);
    leave(field());
    expect(requiredMessage() !== null).toBe(isMissed);
    fireEvent(field(), 'focus');
    expect(requiredMessage()).toBeNull();
  });

  it('shows no message after the caller has filled in the text', () => {
    render(<KairuInput label="CPF" required value="" />);
    screen.rerender(<KairuInput label="CPF" required value="Ana" />);
    leave(field());
    expect(requiredMessage()).toBeNull();
  });

  it("formats the caller's CPF and the typed one", () => {
    render(<KairuInput label="CPF" maskType="cpf" value="" onChangeText={onChange} />);
    screen.rerender(<KairuInput label="CPF" maskType="cpf" value="12345678901" onChangeText={onChange} />);
    expect(field().props.value).toBe('123.456.789-01');
    type(field(), '1234');
    expect(onChange).toHaveBeenLastCalledWith('123.4');
  });

  it.each([
    ['its own label', { iconLabel: 'Calendário', label: 'Nascimento' }, 'Calendário'],
    ['the label of the field', { label: 'Nascimento', placeholder: '01/01/2000' }, 'Nascimento'],
    ['the placeholder', { placeholder: 'Data de nascimento' }, 'Data de nascimento'],
  ])('names the icon after %s', (_, props, name) => {
    const onPress = jest.fn();
    render(<KairuInput {...props} icon={{ uri: 'icon' }} rightComponent={<View />} handlePress={onPress} />);
    fireEvent.press(screen.getByRole('button', { name }));
    expect(onPress).toHaveBeenCalled();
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

  it('shows suggestions while the patient types, and then the selected one instead of the text', () => {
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
    ['shows a message below a required field with an empty text', '', true],
    ['shows no message below a required field with an undefined text', undefined, false],
  ])('%s', (_, value, isMissed) => {
    render(<SearchBox label="Especialidade" required value={value} />);
    leave(screen.getByLabelText('Especialidade'));
    expect(requiredMessage() !== null).toBe(isMissed);
  });
});

describe('Dropdown', () => {
  const options = ['Acre', 'Bahia'].map((label) => ({ label, value: label }));

  it('reports the selected value and its index, where 0 is the placeholder', () => {
    render(<Dropdown options={options} onValueSelected={onChange} onClose={onChange} />);
    fireEvent.press(screen.getByRole('button', { name: 'Selecione' }));
    act(() => jest.advanceTimersByTime(1000));
    fireEvent.press(screen.getByRole('radio', { name: 'Bahia' }));
    expect(onChange.mock.calls).toEqual([[], ['Bahia', 2]]);
  });
});
