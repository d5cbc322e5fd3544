import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Modal } from 'react-native';
import { Provider } from 'react-redux';
import { authScreens } from '@/app/navigators/authScreens';
import { homeScreens } from '@/app/navigators/homeScreens';
import { rootScreens } from '@/app/navigators/rootScreens';
import {
  type AuthRoutes,
  type HomeRoutes,
  navigationRef,
  type RootRoutes,
  returnToScreen,
} from '@/core/navigation';
import { ThemeProviderLocal } from '@/core/theme';
import { store } from '@/store';

const stacks = { Auth: authScreens, Home: homeScreens };

type Name = keyof AuthRoutes | keyof HomeRoutes | keyof RootRoutes;
// biome-ignore lint/suspicious/noExplicitAny: each screen knows its own parameters.
type Screens = Partial<Record<Name, ComponentType<any>>>;
type Opened = { name: Name; params?: object };

const Stack = createNativeStackNavigator();
const EmptyScreen = () => null;

export const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/**
 * Reports all sheets as open. On an iPhone the system does this, and until then the app opens nothing above a sheet.
 */
export function reportSheetsOpen() {
  for (const modal of screen.UNSAFE_queryAllByType(Modal)) fireEvent(modal, 'show');
}

/**
 * Opens `routes` one above the other, the last one on top, with the app's store, theme and stacks: `openScreens({
 * Symptoms }, { name: 'BottomTabs' }, { name: 'Symptoms', params })`. Only `screens` are rendered. All other screens
 * of the app can be reached, but are empty. Needs fake timers.
 */
export async function openScreens(screens: Screens, ...routes: Opened[]) {
  const stackOf = (table: object, inner: Screens = {}) => (
    <Stack.Navigator UNSTABLE_router={returnToScreen}>
      {(Object.keys(table) as Name[]).map((name) => (
        <Stack.Screen key={name} name={name} component={inner[name] ?? screens[name] ?? EmptyScreen} />
      ))}
    </Stack.Navigator>
  );
  // A stack without any of these routes is a single empty screen.
  const inner = Object.entries(stacks)
    .filter(([, table]) => routes.some(({ name }) => name in table))
    .map(([name, table]) => [name, () => stackOf(table)]);

  render(
    <Provider store={store}>
      <ThemeProviderLocal profile={null} requestColours={() => {}}>
        <NavigationContainer ref={navigationRef} initialState={stateWith(routes)}>
          {stackOf(rootScreens, Object.fromEntries(inner))}
        </NavigationContainer>
      </ThemeProviderLocal>
    </Provider>,
  );
  // The buttons of a new page ignore taps at first, because they may be meant for the previous screen.
  await wait(500);
}

/** The state of the root stack. Routes of the same inner stack that follow each other share one entry. */
function stateWith(opened: Opened[]) {
  // The app's first screen is below all others.
  const routes: (Opened & { state?: { index: number; routes: Opened[] } })[] = [{ name: 'Splash' }];
  for (const route of opened) {
    const stack = Object.entries(stacks).find(([, screens]) => route.name in screens)?.[0] as
      | Name
      | undefined;
    const last = routes.at(-1);
    if (!stack) routes.push(route);
    else if (last?.name === stack && last.state) {
      last.state.routes.push(route);
      last.state.index += 1;
    } else routes.push({ name: stack, state: { index: 0, routes: [route] } });
  }
  return { index: routes.length - 1, routes };
}

/** Name and parameters of the current route. */
export const inFront = () => {
  const { name, params } = navigationRef.getCurrentRoute() ?? {};
  return [name, params];
};
