import { sealedStore } from './sealed.web';

it('acts as if nothing was saved if the browser has not opened the databases after ten seconds', async () => {
  jest.useFakeTimers();
  Object.defineProperty(globalThis, 'indexedDB', { value: { open: () => ({}) } });
  const onAnswer = jest.fn();

  sealedStore.names().then(onAnswer);
  await jest.advanceTimersByTimeAsync(9900);
  expect(onAnswer).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(100);

  expect(onAnswer).toHaveBeenCalledWith([]);
  expect(await sealedStore.read('state')).toBeNull();
  expect(await sealedStore.write('state', '{}')).toBe(false);
  await sealedStore.remove('state');
});
