import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { watchTaps } from 'kairu-app-components/shared';
import { Modal, ScrollView } from 'react-native';
import { Button } from '@/components/button/Button';
import { Header } from '@/components/header/Header';
import { Inputfield } from '@/components/inputfield/Inputfield';
import { Sheet } from '@/components/page/Sheet';
import { accented } from '@/components/text/Accent';
import { Text } from '@/components/text/Text';
import { openScreens, reportSheetsOpen, wait } from '../../../test/openScreens';
import { navigationRef, resetToTarget } from '.';
import { useBackGuard } from './useBackGuard';

jest.useFakeTimers();

let hasGoneOn = () => false;
/** Whether the page asks a question instead of closing. */
let asksFirst = false;

/** Its first button starts a request, whose answer should open something. */
function Page() {
  useBackGuard(() => {}, asksFirst);
  const openNext = () => {
    hasGoneOn = watchTaps();
    navigationRef.navigate('Home', { screen: 'ApsTeam' });
  };
  return (
    <ScrollView>
      <Header label="Suporte" icon="back" handlePress={() => {}} />
      <Button title="Abrir" onPress={() => (hasGoneOn = watchTaps())} />
      <Button title="Abrir outra tela" onPress={openNext} />
      <Button title="Outro" onPress={() => {}} />
      <Text>{accented(['Leia os ', 'termos'], () => {})}</Text>
      <Inputfield label="Cupom" onSubmitEditing={() => {}} />
      <Sheet isVisible title="Aviso" onClose={() => {}} closesBy="tapBeside" />
    </ScrollView>
  );
}

const find = (name: string) => screen.getByRole('button', { name, includeHiddenElements: true });
const field = () => screen.getByLabelText('Cupom', { includeHiddenElements: true });

async function open() {
  await openScreens({ Symptoms: Page }, { name: 'BottomTabs' }, { name: 'Symptoms' });
  reportSheetsOpen();
  await wait(1000);
  fireEvent.press(find('Abrir'));
  await wait(0);
  expect(hasGoneOn()).toBe(false);
}

it.each<[string, () => unknown]>([
  ['presses another button', () => fireEvent.press(find('Outro'))],
  ['presses another button for a long time', () => fireEvent(find('Outro'), 'longPress')],
  ['presses the back arrow', () => fireEvent.press(find('Voltar'))],
  [
    'presses a link in a text',
    () => fireEvent.press(screen.getByText('termos', { includeHiddenElements: true })),
  ],
  [
    'types',
    () => fireEvent(field(), 'change', { nativeEvent: { text: 'S', selection: { start: 1, end: 1 } } }),
  ],
  ['presses the return key of the keyboard', () => fireEvent(field(), 'submitEditing')],
  ['closes a sheet with the back button', () => fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose')],
  ['goes back with a button of the system', () => navigationRef.goBack()],
  ['swipes back', () => navigationRef.dispatch(StackActions.pop())],
  ['is called', () => resetToTarget({ name: 'Vonage' })],
])('notices that the patient %s', async (_, goOn) => {
  await open();
  act(() => void goOn());
  expect(hasGoneOn()).toBe(true);
});

it('notices that the patient goes back where the screen asks first', async () => {
  asksFirst = true;
  await open();
  act(() => navigationRef.goBack());
  asksFirst = false;
  expect(hasGoneOn()).toBe(true);
});

it('ignores scrolling, and the screen that the watched tap opens', async () => {
  await open();
  fireEvent.scroll(screen.UNSAFE_getAllByType(ScrollView)[0] as never, { nativeEvent: {} });
  expect(hasGoneOn()).toBe(false);
  fireEvent.press(find('Abrir outra tela'));
  await wait(1000);
  expect(hasGoneOn()).toBe(false);
});
