import { fireEvent, screen } from '@testing-library/react-native';
import { openScreens, reportSheetsOpen, wait } from '../../../test/openScreens';
import { CodeInput } from '../code-input/CodeInput';
import { Inputfield } from '../inputfield/Inputfield';
import { Page } from './Page';
import { Sheet } from './Sheet';

jest.useFakeTimers();

const leave = jest.fn();
const field = (
  <>
    <Inputfield label="Telefone" value="11" editable />
    <CodeInput ref={null} value="12" onChange={() => {}} onFilled={() => {}} />
  </>
);

it.each([
  [
    'a page',
    <Page key="page" isSending>
      {field}
    </Page>,
  ],
  [
    'a sheet',
    <Sheet key="sheet" isVisible title="Contato" onClose={leave} isSending>
      {field}
    </Sheet>,
  ],
])('the fields of %s can not be changed while it is sending, and no sheet can be closed', async (_, form) => {
  await openScreens({ ChooseAttendance: () => form }, { name: 'BottomTabs' }, { name: 'ChooseAttendance' });
  reportSheetsOpen();
  await wait(1000);
  expect(screen.getByLabelText('Telefone')).toBeDisabled();
  expect(screen.getByLabelText('Informe o código de validação')).toBeDisabled();
  for (const cross of screen.queryAllByRole('button', { name: 'Fechar' })) fireEvent.press(cross);
  expect(leave).not.toHaveBeenCalled();
});
