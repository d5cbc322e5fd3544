import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { store } from '@/store';
import { chosenClinicc } from '@/store/slices/chosenClinic';
import { endSession } from '../sign-out/endSession';
import { usePatientAnswer } from './usePatientAnswer';

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

/**
 * Opens a screen that loads the symptoms. Returns the step that the patient sees before the platform has answered.
 */
async function openScreen() {
  const request = async () => 'headache';
  const { result, unmount } = renderHook(() => usePatientAnswer({ name: 'symptoms', request }), { wrapper });
  const { step } = result.current;
  await act(async () => {});
  unmount();
  return step;
}

it('shows the last answer at once until the patient signs out', async () => {
  const signIn = () => void store.dispatch(chosenClinicc({ paciente: { id: 7 } }, 'ana'));
  signIn();
  expect(await openScreen()).toBe('loading');
  expect(await openScreen()).toBe('loaded');

  endSession();
  signIn();
  expect(await openScreen()).toBe('loading');
});
