import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { homeRouter, navigationRef, returnToScreen, watchRoutes } from '@/core/navigation';
import { routeInFront } from './routeInFront';

const Root = createNativeStackNavigator();
const Inner = createNativeStackNavigator();
const Nothing = () => null;

const Home = () => (
  <Inner.Navigator UNSTABLE_router={homeRouter}>
    {['BottomTabs', 'CallTest', 'Triage', 'Schedule'].map((name) => (
      <Inner.Screen key={name} name={name} component={Nothing} />
    ))}
  </Inner.Navigator>
);

type Move = [name: string, params?: object];

it('renders a move within the home stack once, and reports the same screens as for a move from outside', () => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Root.Navigator UNSTABLE_router={returnToScreen}>
        <Root.Screen name="Home" component={Home} initialParams={{ screen: 'BottomTabs' }} />
        <Root.Screen name="AppointmentGuide" component={Nothing} />
      </Root.Navigator>
    </NavigationContainer>,
  );
  const changes = jest.fn();
  watchRoutes(changes);
  const move = (...[name, params]: Move) => {
    act(() => navigationRef.dispatch({ type: 'NAVIGATE', payload: { name, params } }));
    const { reported, name: opened } = routeInFront(navigationRef.getRootState());
    return [reported, opened];
  };

  expect(move('Home', { screen: 'CallTest' })).toEqual(['CallTest', 'CallTest']);
  expect(changes).toHaveBeenCalledTimes(1);
  expect(move('Schedule')).toEqual(['Schedule', 'CallTest']);
  expect(move('Home', { screen: 'Triage', params: { id: 7 } })).toEqual(['Triage', 'Triage']);
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ id: 7 });

  // A move to a screen that is open already closes those above it.
  expect(move('Home', { screen: 'CallTest' })).toEqual(['CallTest', 'CallTest']);
  expect(navigationRef.getRootState()?.routes[0]?.state?.routes).toHaveLength(2);

  expect(move('AppointmentGuide')).toEqual(['AppointmentGuide', 'AppointmentGuide']);
  expect(move('Home', { screen: 'BottomTabs' })).toEqual(['BottomTabs', 'BottomTabs']);
});
