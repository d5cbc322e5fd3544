import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type AuthRoutes, returnToScreen } from '@/core/navigation';
import { guardScreen } from '../failures/guardScreen';
import { authScreens } from './authScreens';
import { entriesOf } from './screensOf';

const Stack = createNativeStackNavigator<AuthRoutes>();

export function AuthStack() {
  return (
    <Stack.Navigator
      screenOptions={{ headerShown: false, gestureEnabled: false }}
      screenLayout={guardScreen}
      UNSTABLE_router={returnToScreen}
    >
      {entriesOf(authScreens).map(([name, component]) => (
        <Stack.Screen key={name} name={name} component={component} />
      ))}
    </Stack.Navigator>
  );
}
