import { bubblePlace } from './bubblePlace';

it.each([
  ['stands below its control', 100, 200, { top: 130, side: 'below' }],
  ['stands above a control at the bottom', 500, 200, { top: 290, side: 'above' }],
  ['covers the control without space on either side', 300, 400, { top: 224 }],
  ['starts at the top if it is higher than the screen', 300, 700, { top: 16 }],
])('%s', (_, y, height, place) => {
  expect(bubblePlace({ y, height: 20 }, height, 640)).toEqual(place);
});

it.each([
  ['stands on the preferred side', 300, 200, { top: 90, side: 'above' }],
  ['stands on the other side without space on the preferred one', 100, 200, { top: 130, side: 'below' }],
])('%s', (_, y, height, place) => {
  expect(bubblePlace({ y, height: 20 }, height, 640, 'above')).toEqual(place);
});
