import { bubblePlace } from './bubblePlace';

it.each([
  ['below its control', 100, 200, { top: 130, side: 'below' }],
  ['above a control that stands low', 500, 200, { top: 290, side: 'above' }],
  ['over a control that leaves no room on either side', 300, 400, { top: 224 }],
  ['from the upper edge on when it is higher than the screen', 300, 700, { top: 16 }],
])('%s', (_, y, height, place) => {
  expect(bubblePlace({ y, height: 20 }, height, 640)).toEqual(place);
});

it.each([
  ['above where that is wanted', 300, 200, { top: 90, side: 'above' }],
  ['below all the same where there is no room above', 100, 200, { top: 130, side: 'below' }],
])('%s', (_, y, height, place) => {
  expect(bubblePlace({ y, height: 20 }, height, 640, 'above')).toEqual(place);
});
