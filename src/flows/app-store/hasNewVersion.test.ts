import { versionIn } from '@/platform/storeVersion/versionIn';
import { isNewer } from './hasNewVersion';

it.each([
  ['1.10.0', 'is newer than', '1.9.3'],
  ['1.9', 'is not newer than', '1.9.0'],
  ['1.8.9', 'is not newer than', '1.9.0'],
  ['2', 'is newer than', '1.9.9'],
])('%s %s %s', (version, relation, other) => {
  expect(isNewer(version, other)).toBe(relation === 'is newer than');
});

it.each([
  ['<p class="version">Versão 4.12.1</p>', '4.12.1'],
  ['AF_initDataCallback({data:[[["4.12.1"]],[[[30]]]]})', '4.12.1'],
  ['<p>Avalie o aplicativo.</p>', undefined],
])('finds in the page %s the version %s', (page, version) => {
  expect(versionIn(page)).toBe(version);
});
