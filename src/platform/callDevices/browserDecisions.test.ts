import { checkCallDevices } from './index.web';

type Browser = { says: PermissionState | 'nothing'; gives: boolean };

function openIn({ says, gives }: Browser) {
  const query = async () => {
    if (says === 'nothing') throw new TypeError('camera is no permission');
    return { state: says };
  };
  const getUserMedia = async () => {
    if (!gives) throw new DOMException('', 'NotAllowedError');
    return { getTracks: () => [] };
  };
  Object.defineProperty(globalThis, 'navigator', {
    configurable: true,
    value: { permissions: { query }, mediaDevices: { getUserMedia } },
  });
}

it.each<[about: string, browser: Browser, isAllowed: boolean]>([
  ['a permanent permission counts as allowed', { says: 'granted', gives: false }, true],
  ['a permanent refusal counts as refused', { says: 'denied', gives: true }, false],
  [
    'a permission for this visit counts as allowed, although the browser reports it as undecided',
    { says: 'prompt', gives: true },
    true,
  ],
  ['a refusal for this visit counts as refused', { says: 'prompt', gives: false }, false],
  [
    'a permission counts as allowed in a browser that reports no permissions',
    { says: 'nothing', gives: true },
    true,
  ],
])('%s', async (_, browser, isAllowed) => {
  openIn(browser);
  expect(await checkCallDevices()).toEqual({ camera: isAllowed, microphone: isAllowed });
});
