import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type AppointmentsRoutes, returnToScreen } from '@/core/navigation';
import Details from '@/screens/appointments/details/Details';
import { guardScreen } from '../failures/guardScreen';

const Stack = createNativeStackNavigator<AppointmentsRoutes>();

export default function AppointmentsStack() {
  return (
    <Stack.Navigator
      screenOptions={{ headerShown: false, gestureEnabled: false }}
      screenLayout={guardScreen}
      UNSTABLE_router={returnToScreen}
    >
      <Stack.Screen name="Details" component={Details} />
    </Stack.Navigator>
  );
}
