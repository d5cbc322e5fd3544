import { act, screen } from '@testing-library/react-native';
import { navigationRef } from '@/core/navigation';
import { openScreens, wait } from '../../../test/openScreens';
import { Sheet } from './Sheet';

jest.useFakeTimers();

it('is hidden while a call rings, and visible again after it', async () => {
  const Screen = () => <Sheet isVisible title="Motivo" />;
  await openScreens({ ChooseAttendance: Screen }, { name: 'BottomTabs' }, { name: 'ChooseAttendance' });
  expect(screen.getByText('Motivo')).toBeOnTheScreen();

  act(() => navigationRef.navigate('CallManager', { fcmDataMessage: {} }));
  await wait(1000);
  expect(screen.queryByText('Motivo', { includeHiddenElements: true })).toBeNull();

  act(() => navigationRef.goBack());
  await wait(1000);
  expect(screen.getByText('Motivo')).toBeOnTheScreen();
});
