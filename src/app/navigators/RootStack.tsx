import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { type RootRoutes, returnToScreen } from '@/core/navigation';
import { type RootState, useAppSelector } from '@/store';
import { selectQueue } from '@/store/slices/acceptedEntry';
import { selectIsSignedIn, selectIsSigningIn } from '@/store/slices/auth';
import { selectScheduledQueue } from '@/store/slices/firebaseScheduleAppointments';
import { guardScreen } from '../failures/guardScreen';
import { preload } from './lazyScreen';
import { rootScreens } from './rootScreens';
import { entriesOf } from './screensOf';

const Stack = createNativeStackNavigator<RootRoutes>();

const hasConsultation = (state: RootState) =>
  selectQueue(state) !== null || selectScheduledQueue(state) !== null;

export function RootStack() {
  const isEnteringHome = useAppSelector((state) => selectIsSignedIn(state) || selectIsSigningIn(state));
  // The splash screen and the sign-in take some time anyway, so load the script of the home screen meanwhile.
  useEffect(() => {
    if (isEnteringHome) preload(rootScreens, 'Home');
  }, [isEnteringHome]);
  // Loads the scripts of the call early. Once the professional calls, a weak network may be too slow for them.
  const isCallComing = useAppSelector(hasConsultation);
  useEffect(() => {
    if (isCallComing) preload(rootScreens, 'AppointmentGuide', 'Vonage', 'Torvix', 'RateUs');
  }, [isCallComing]);

  return (
    <Stack.Navigator
      initialRouteName="Splash"
      screenOptions={{ headerShown: false, gestureEnabled: false }}
      screenLayout={guardScreen}
      UNSTABLE_router={returnToScreen}
    >
      {entriesOf(rootScreens).map(([name, component]) => (
        <Stack.Screen key={name} name={name} component={component} />
      ))}
    </Stack.Navigator>
  );
}
