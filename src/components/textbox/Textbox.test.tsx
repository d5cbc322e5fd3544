import { render, screen, userEvent } from '@testing-library/react-native';
import { Textbox } from './Textbox';

it('counts characters in the same way as the limit, and accepts no more', async () => {
  const change = jest.fn();
  render(<Textbox placeholder="Deixar comentário" maxLength={5} onChangeValue={change} />);
  expect(screen.getByText('0/5')).toBeOnTheScreen();

  await userEvent.type(screen.getByLabelText('Deixar comentário'), '🙂 bom');
  expect(change).toHaveBeenLastCalledWith('🙂 bo');
  expect(screen.getByText('5/5')).toBeOnTheScreen();
  expect(screen.queryByText('Deixar comentário')).toBeNull();
});
