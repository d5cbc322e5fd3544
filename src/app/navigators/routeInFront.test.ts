import { routeInFront } from './routeInFront';

const splash = { name: 'Splash' };
const home = (screen: string | undefined, ...nested: string[]) => ({
  name: 'Home',
  params: screen ? { screen } : undefined,
  state: nested.length ? { routes: nested.map((name) => ({ name })) } : undefined,
});

it.each([
  ['a screen of the root stack', [splash], 'Splash', 'Splash'],
  ['a stack that has not drawn yet goes by its own name', [splash, home('BottomTabs')], 'Home', 'Home'],
  ['a nested screen', [splash, home('BottomTabs', 'BottomTabs')], 'BottomTabs', 'BottomTabs'],
  [
    'a patient who moved on inside the stack is still where it was opened',
    [splash, home('WaitingRoom', 'BottomTabs', 'WaitingRoom', 'CallTest')],
    'CallTest',
    'WaitingRoom',
  ],
])('%s', (_, routes, reported, name) => {
  expect(routeInFront({ routes, index: routes.length - 1 })).toEqual({ reported, name });
});
