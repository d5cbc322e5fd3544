import { act, screen } from '@testing-library/react-native';
import { Modal, Platform } from 'react-native';
import { navigationRef } from '@/core/navigation';
import { openScreens, wait } from '../../../test/openScreens';
import { OverlayLoader } from '../loader/OverlayLoader';
import { SimpleModal } from '../modal/SimpleModal';
import { Sheet } from './Sheet';

jest.useFakeTimers();

const isCovered = () => screen.UNSAFE_queryAllByType(Modal).some(({ props }) => props.visible);

it.each([
  ['a loader', <OverlayLoader key="loader" loading />],
  ['a message', <SimpleModal key="message" modalVisible modalMessage="Ops!" onPress={() => {}} />],
  ['a sheet', <Sheet key="sheet" isVisible title="Filtros" />],
])('%s is hidden while a call rings, and visible again after it', async (_, layer) => {
  jest.replaceProperty(Platform, 'OS', 'android');
  await openScreens({ HealthHome: () => layer }, { name: 'HealthHome' });
  expect(isCovered()).toBe(true);
  act(() => navigationRef.navigate('CallManager', { fcmDataMessage: {} }));
  await wait(1000);
  expect(isCovered()).toBe(false);
  act(() => navigationRef.goBack());
  await wait(1000);
  expect(isCovered()).toBe(true);
});
