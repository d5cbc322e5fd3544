/*
 * Renders the Auth stack for tests inside real navigators and with the app's store, but only with
 * the screens that a test supplies. openAuth builds the starting navigation state and lets the
 * first moments pass; afterwards inFront reads the current route through the shared navigationRef.
 * Time moves only through Jest's fake timers, so a test must switch them on before it calls
 * openAuth or wait.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import { type AuthRoutes, navigationRef, returnToScreen } from '@/core/navigation';
import { store } from '@/store';

const Root = createNativeStackNavigator();
const Auth = createNativeStackNavigator();
const Elsewhere = () => null;
const names: (keyof AuthRoutes)[] = [
  'Login',
  'UserActivation',
  'ForgotPassword',
  'VerifyEmail',
  'Profile',
  'ChangePassword',
  'Multiprofile',
  'TermsOfUse',
  'MFA',
];

type Screens = Partial<Record<keyof AuthRoutes, ComponentType>>;
type Opened = { name: keyof AuthRoutes; params?: object };

/**
 * act lets React apply the updates that these timers cause before the test goes on.
 */
export const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

/** Draws `screens` in the app's navigators and opens `routes` in the Auth stack, the last one in front. */
export async function openAuth(screens: Screens, ...routes: Opened[]) {
  // Names without a supplied screen are registered too, so the code under test can navigate to
  // them and inFront reports them.
  const AuthStack = () => (
    <Auth.Navigator UNSTABLE_router={returnToScreen}>
      {names.map((name) => (
        <Auth.Screen key={name} name={name} component={screens[name] ?? Elsewhere} />
      ))}
    </Auth.Navigator>
  );
  // Two routes give index 1: the second is in front and the first lies below it. At least one
  // route is needed, as none would give -1.
  const state = { index: routes.length - 1, routes };
  render(
    <Provider store={store}>
      <NavigationContainer
        ref={navigationRef}
        initialState={{ index: 1, routes: [{ name: 'Splash' }, { name: 'Auth', state }] }}
      >
        <Root.Navigator UNSTABLE_router={returnToScreen}>
          <Root.Screen name="Splash" component={Elsewhere} />
          <Root.Screen name="Auth" component={AuthStack} />
          <Root.Screen name="Home" component={Elsewhere} />
          <Root.Screen name="Zendesk" component={Elsewhere} />
        </Root.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // A page's buttons take no taps at first: they could belong to the screen before.
  await wait(500);
}

/** What stands in front. */
export const inFront = () => {
  // Without a current route, the result is two undefined values.
  const { name, params } = navigationRef.getCurrentRoute() ?? {};
  return [name, params];
};
