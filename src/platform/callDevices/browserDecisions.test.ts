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
  ['allowed for good', { says: 'granted', gives: false }, true],
  ['refused for good', { says: 'denied', gives: true }, false],
  ['allowed for this visit, which counts as undecided', { says: 'prompt', gives: true }, true],
  ['refused for this visit', { says: 'prompt', gives: false }, false],
  ['allowed in a browser that does not tell', { says: 'nothing', gives: true }, true],
])('%s', async (_, browser, isAllowed) => {
  openIn(browser);
  expect(await checkCallDevices()).toEqual({ camera: isAllowed, microphone: isAllowed });
});
