import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { AppointmentsRoutes, AuthRoutes, HomeRoutes, RootRoutes } from './routes';

type Everywhere = AppointmentsRoutes & AuthRoutes & HomeRoutes & RootRoutes;

/** The routes that a screen can navigate to: those of its own stack and those of the root. */
type RoutesAround<Name> = Name extends keyof AuthRoutes
  ? AuthRoutes & RootRoutes
  : Name extends keyof HomeRoutes
    ? HomeRoutes & RootRoutes
    : Name extends keyof AppointmentsRoutes
      ? AppointmentsRoutes & RootRoutes
      : RootRoutes;

export type ScreenNavigation<Name extends keyof Everywhere> = NativeStackNavigationProp<
  RoutesAround<Name>,
  Name & keyof RoutesAround<Name>
>;

const none = {};

/** The navigation and the parameters of a screen: `useScreen<'TermsOfUse'>()`. */
export function useScreen<Name extends keyof Everywhere>() {
  const navigation = useNavigation<ScreenNavigation<Name>>();
  const route = useRoute<RouteProp<Everywhere, Name>>();
  return { navigation, params: (route.params ?? none) as NonNullable<Everywhere[Name]> };
}
