import { storeAnswers, withStoredAnswer } from './blocked';

it('a check uses the answer of the last request', () => {
  expect(withStoredAnswer('camera', 'denied')).toBe('denied');

  storeAnswers({ camera: 'blocked', microphone: 'denied' });
  expect(withStoredAnswer('camera', 'denied')).toBe('blocked');
  expect(withStoredAnswer('microphone', 'denied')).toBe('denied');
  expect(withStoredAnswer('camera', 'granted')).toBe('granted');

  // The patient has reset the permission in the system's settings, and was asked again.
  storeAnswers({ camera: 'denied' });
  expect(withStoredAnswer('camera', 'denied')).toBe('denied');
});
