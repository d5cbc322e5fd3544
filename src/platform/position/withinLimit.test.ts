import { withinLimit } from './withinLimit';

it('gives up a search after two seconds', async () => {
  jest.useFakeTimers();
  const onResult = jest.fn();
  withinLimit(new Promise(() => {})).then(onResult);
  await jest.advanceTimersByTimeAsync(1999);
  expect(onResult).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(onResult).toHaveBeenCalledWith(null);
});
