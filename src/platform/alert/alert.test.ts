import { Alert, type AlertOptions } from 'react-native';
import { showAlert } from './index';

it('cancels a question that Android closes because another alert opens', () => {
  let shown: AlertOptions | undefined;
  jest.spyOn(Alert, 'alert').mockImplementation((_title, _message, _buttons, options) => {
    shown?.onDismiss?.();
    shown = options;
  });
  const cancel = jest.fn();
  showAlert({
    title: 'Leave?',
    buttons: [{ text: 'Yes' }, { text: 'No', style: 'cancel', onPress: cancel }],
  });
  expect(cancel).not.toHaveBeenCalled();
  showAlert({ title: 'No connection' });
  expect(cancel).toHaveBeenCalledTimes(1);
});
