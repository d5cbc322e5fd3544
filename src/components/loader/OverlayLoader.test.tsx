import { act, screen } from '@testing-library/react-native';
import { Modal, Platform } from 'react-native';
import { navigationRef } from '@/core/navigation';
import { openScreens, wait } from '../../../test/openScreens';
import { OverlayLoader } from './OverlayLoader';

jest.useFakeTimers();

it('never lies over a call that rings while an answer is on its way', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const isShown = () => screen.UNSAFE_getByType(Modal).props.visible;
  await openScreens({ HealthHome: () => <OverlayLoader loading /> }, { name: 'HealthHome' });
  expect(isShown()).toBe(true);
  act(() => navigationRef.navigate('Zendesk' as never));
  await wait(100);
  expect(isShown()).toBe(false);
});
