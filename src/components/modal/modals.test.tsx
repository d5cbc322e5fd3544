import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { Modal } from 'react-native';
import { waitForTaps } from '../../../test/waitForTaps';
import { AuthConfirmationModal } from './AuthConfirmationModal';
import { SimpleModal } from './SimpleModal';

jest.useFakeTimers();

const systemBack = () => fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');

it('a message reacts only to its own button, and leaves closing to the parent', async () => {
  const onPress = jest.fn();
  render(<SimpleModal modalVisible modalMessage="Ops!" subtitle="Tente de novo." onPress={onPress} />);
  const press = () => userEvent.press(screen.getByRole('button', { name: 'Ok' }));

  systemBack();
  // The second tap of the double tap that opened the message.
  await press();
  expect(onPress).not.toHaveBeenCalled();

  await waitForTaps();
  await press();
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Ops!')).toBeOnTheScreen();
});

describe('AuthConfirmationModal', () => {
  const [dismiss, stay, leave] = [jest.fn(), jest.fn(), jest.fn()];
  beforeEach(() => {
    jest.clearAllMocks();
    render(
      <AuthConfirmationModal
        visible
        onChangeVisible={dismiss}
        title="Sair da ativação?"
        description="Seus dados não serão salvos."
        textPrimaryButton="Continuar aqui"
        onPressPrimaryButton={stay}
        textSecondaryButton="Sair"
        onPressSecondaryButton={leave}
      />,
    );
  });

  it.each([
    ['Continuar aqui', stay],
    ['Sair', leave],
  ])('runs only the action of "%s"', async (name, action) => {
    await userEvent.press(screen.getByRole('button', { name }));
    expect([dismiss, stay, leave].filter((called) => called.mock.calls.length)).toEqual([action]);
  });

  it('is dismissed by the system back button', () => {
    systemBack();
    expect(dismiss).toHaveBeenCalledWith(false);
  });

  it('is dismissed by a tap on its own text', () => {
    fireEvent(screen.getByText('Seus dados não serão salvos.'), 'responderRelease');
    expect(dismiss).toHaveBeenCalledWith(false);
    expect(stay).not.toHaveBeenCalled();
  });
});
