import { act, fireEvent, screen } from '@testing-library/react-native';
import { navigationRef } from '@/core/navigation';
import { store } from '@/store';
import { chosenClinicc } from '@/store/slices/chosenClinic';
import { storeUserDetails } from '@/store/slices/userDetails';
import { fakePlatform, ok } from '../../../test/fakePlatform';
import { inFront, openScreens, wait } from '../../../test/openScreens';
import ConfirmContactInfo from './ConfirmContactInfo';

jest.useFakeTimers();

it('goes home only after the call that began while the contacts were being saved', async () => {
  store.dispatch(chosenClinicc({ idDoPaciente: 7 }, 'ana'));
  store.dispatch(storeUserDetails({ id: 7, email: 'ana@example.com' }));
  fakePlatform({
    'POST P/dados-pessoais/alterar/contatos': async () => {
      await new Promise((answer) => setTimeout(answer, 5000));
      return ok();
    },
  });
  await openScreens({ ConfirmContactInfo }, { name: 'BottomTabs' }, { name: 'ConfirmContactInfo' });
  fireEvent.changeText(screen.getByLabelText('Telefone'), '11988887777');
  fireEvent.press(screen.getByRole('button', { name: 'Ok' }));
  act(() => navigationRef.navigate('Vonage', { isSchedule: false }));
  await wait(6000);
  expect(inFront()[0]).toBe('Vonage');

  act(() => navigationRef.goBack());
  await wait(0);
  expect(inFront()[0]).toBe('BottomTabs');
});
