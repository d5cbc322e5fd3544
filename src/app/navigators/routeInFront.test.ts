import { routeInFront } from './routeInFront';

const splash = { name: 'Splash' };
const home = (screen: string | undefined, ...nested: string[]) => ({
  name: 'Home',
  params: screen ? { screen } : undefined,
  state: nested.length ? { routes: nested.map((name) => ({ name })) } : undefined,
});

it.each([
  ['returns a screen of the root stack', [splash], 'Splash', 'Splash'],
  [
    'returns the name of a stack that has not rendered its screens yet',
    [splash, home('BottomTabs')],
    'Home',
    'Home',
  ],
  ['returns a nested screen', [splash, home('BottomTabs', 'BottomTabs')], 'BottomTabs', 'BottomTabs'],
  [
    'returns the screen that a stack was opened with as `name`, wherever the patient has moved in it',
    [splash, home('WaitingRoom', 'BottomTabs', 'WaitingRoom', 'CallTest')],
    'CallTest',
    'WaitingRoom',
  ],
])('%s', (_, routes, reported, name) => {
  expect(routeInFront({ routes, index: routes.length - 1 })).toEqual({ reported, name });
});
