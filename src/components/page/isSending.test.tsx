import { fireEvent, screen } from '@testing-library/react-native';
import { Touchable } from 'kairu-app-components/shared';
import { openScreens, reportSheetsOpen, wait } from '../../../test/openScreens';
import { Inputfield } from '../inputfield/Inputfield';
import { Page } from './Page';
import { Sheet } from './Sheet';

jest.useFakeTimers();

const choose = jest.fn();
const close = jest.fn();
const form = (
  <>
    <Inputfield label="Telefone" value="11" />
    <Touchable role="radio" aria-label="Celular" onPress={choose} />
  </>
);

it.each([
  [
    'a page',
    <Page key="page" isSending>
      {form}
    </Page>,
  ],
  [
    'a sheet',
    <Sheet key="sheet" isVisible title="Contato" onClose={close} isSending>
      {form}
    </Sheet>,
  ],
])(
  '%s that is sending can neither be changed nor closed, also not by a screen reader',
  async (_, element) => {
    await openScreens(
      { ChooseAttendance: () => element },
      { name: 'BottomTabs' },
      { name: 'ChooseAttendance' },
    );
    reportSheetsOpen();
    await wait(1000);
    expect(screen.getByLabelText('Telefone')).toBeDisabled();
    // Screen readers don't touch a control, but click it.
    for (const control of [
      screen.getByRole('radio'),
      ...screen.queryAllByRole('button', { name: 'Fechar' }),
    ]) {
      fireEvent(control, 'click', { nativeEvent: {} });
    }
    expect(choose).not.toHaveBeenCalled();
    expect(close).not.toHaveBeenCalled();
  },
);
