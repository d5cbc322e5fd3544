import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { TextInput } from 'react-native';
import ConnectLabForm from '@/screens/lab-exams/connect/ConnectLabForm';
import AddCardScreen from '@/screens/profile/new-card/AddCardScreen';
import PersonalInformation from '@/screens/profile/record/PersonalInformation';
import { store } from '@/store';
import { chosenClinicc } from '@/store/slices/chosenClinic';
import { storeUserDetails } from '@/store/slices/userDetails';
import { fakePlatform } from '../../test/fakePlatform';
import { openScreens, wait } from '../../test/openScreens';

jest.useFakeTimers();
jest.mock('@/platform/webPage', () => ({ WebPage: () => null }));

/** Changes the store in the same way as a call for this family member does. */
const enterAs = (id: number) =>
  act(() => {
    store.dispatch(chosenClinicc({ idDoPaciente: id }, `patient-${id}`));
    store.dispatch(storeUserDetails({ id, nome: 'Lima' }));
  });

const fields = () => screen.UNSAFE_getAllByType(TextInput).filter(({ props }) => props.editable !== false);
const texts = () => fields().map(({ props }) => props.value);

it.each<[name: string, Screen: ComponentType]>([
  ['AddCard', AddCardScreen],
  ['ConnectLabForm', ConnectLabForm],
  ['PersonalInformation', PersonalInformation],
])('%s loses its typed texts when another family member comes into use', async (name, Screen) => {
  fakePlatform({});
  enterAs(7);
  await openScreens({ [name]: Screen }, { name: 'BottomTabs' }, { name: name as 'AddCard' });
  // Digits only, because every mask accepts them.
  for (const field of fields()) fireEvent.changeText(field, '12121212');
  expect(texts()).not.toContain('');

  enterAs(8);
  await wait(2000);
  expect(texts().join('')).toBe('');
});
