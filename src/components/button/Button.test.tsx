import { render, screen, userEvent } from '@testing-library/react-native';
import { Button } from './Button';

jest.useFakeTimers();

const button = () => screen.getByRole('button', { name: 'Continuar' });

it.each([
  ['a tap', 0],
  ['a long press that ends after the action has run', 700],
])('runs the action once after %s', async (_, duration) => {
  const onPress = jest.fn();
  render(<Button title="Continuar" onPress={onPress} />);

  const user = userEvent.setup();
  if (duration) await user.longPress(button(), { duration });
  else await user.press(button());

  expect(onPress).toHaveBeenCalledTimes(1);
});

it.each([
  ['busy', { busy: true }],
  ['disabled', { disabled: true }],
])('ignores presses while %s', async (_, state) => {
  const onPress = jest.fn();
  render(<Button title="Continuar" onPress={onPress} {...state} />);

  await userEvent.setup().longPress(button(), { duration: 700 });

  expect(button()).toBeDisabled();
  expect(onPress).not.toHaveBeenCalled();
});
