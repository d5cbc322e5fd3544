import { checkCallDevices } from './index.web';

type Browser = { reports: PermissionState | 'nothing'; allows: boolean };

function openIn({ reports, allows }: Browser) {
  const query = async () => {
    if (reports === 'nothing') throw new TypeError('camera is no permission');
    return { state: reports };
  };
  const getUserMedia = async () => {
    if (!allows) throw new DOMException('', 'NotAllowedError');
    return { getTracks: () => [] };
  };
  Object.defineProperty(globalThis, 'navigator', {
    configurable: true,
    value: { permissions: { query }, mediaDevices: { getUserMedia } },
  });
}

it.each<[about: string, browser: Browser, isAllowed: boolean]>([
  ['a permanent permission counts as allowed', { reports: 'granted', allows: false }, true],
  ['a permanent refusal counts as refused', { reports: 'denied', allows: true }, false],
  [
    'a permission for this visit counts as allowed, although the browser reports it as undecided',
    { reports: 'prompt', allows: true },
    true,
  ],
  ['a refusal for this visit counts as refused', { reports: 'prompt', allows: false }, false],
  [
    'a permission counts as allowed in a browser that reports no permissions',
    { reports: 'nothing', allows: true },
    true,
  ],
])('%s', async (_, browser, isAllowed) => {
  openIn(browser);
  expect(await checkCallDevices()).toEqual({ camera: isAllowed, microphone: isAllowed });
});
