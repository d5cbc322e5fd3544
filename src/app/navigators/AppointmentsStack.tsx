import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type AppointmentsRoutes, returnToScreen } from '@/core/navigation';
import Details from '@/screens/appointments/details/Details';
import AttachedItems from '@/screens/attendance/attached-items/AttachedItems';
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
      <Stack.Screen name="AttachedItems" component={AttachedItems} />
    </Stack.Navigator>
  );
}
