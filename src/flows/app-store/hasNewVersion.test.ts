import { versionIn } from '@/platform/storeVersion/versionIn';
import { isNewer } from './hasNewVersion';

it.each([
  ['1.10.0', '1.9.3', true],
  ['1.9', '1.9.0', false],
  ['1.8.9', '1.9.0', false],
  ['2', '1.9.9', true],
])('%s is newer than %s: %s', (version, than, expected) => {
  expect(isNewer(version, than)).toBe(expected);
});

it.each([
  ['<p class="version">Versão 4.12.1</p>', '4.12.1'],
  ['AF_initDataCallback({data:[[["4.12.1"]],[[[30]]]]})', '4.12.1'],
  ['<p>Avalie o aplicativo.</p>', undefined],
])('the page %s offers %s', (page, version) => {
  expect(versionIn(page)).toBe(version);
});
