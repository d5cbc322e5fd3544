import { keepAnswers, truthOf } from './blocked';

it('a check knows what the last request has found out', () => {
  expect(truthOf('camera', 'denied')).toBe('denied');

  keepAnswers({ camera: 'blocked', microphone: 'denied' });
  expect(truthOf('camera', 'denied')).toBe('blocked');
  expect(truthOf('microphone', 'denied')).toBe('denied');
  expect(truthOf('camera', 'granted')).toBe('granted');

  // The patient has reset the permission in the system's settings, and was asked again.
  keepAnswers({ camera: 'denied' });
  expect(truthOf('camera', 'denied')).toBe('denied');
});
