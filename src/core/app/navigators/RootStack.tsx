/*
 * Turns the rootScreens list into the stack of root routes, which starts at Splash with neither
 * headers nor swipe gestures; returnToScreen is handed over as its router.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type RootRoutes, returnToScreen } from '@/core/navigation';
import { usePrepared } from './onFirstOpening';
import { rootScreens } from './rootScreens';

const Stack = createNativeStackNavigator<RootRoutes>();

export function RootStack() {
  usePrepared(rootScreens, 'Home');

  return (
    <Stack.Navigator
      initialRouteName="Splash"
      screenOptions={{ headerShown: false, gestureEnabled: false }}
      UNSTABLE_router={returnToScreen}
    >
      {rootScreens.map(([name, component]) => (
        <Stack.Screen key={name} name={name} component={component} />
      ))}
    </Stack.Navigator>
  );
}
