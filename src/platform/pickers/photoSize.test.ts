import { Image, Platform } from 'react-native';
import { photoSize } from './photoSize';

const size = { width: 40, height: 30 };
const withoutSize = { uri: 'file:///eu.png', width: 0, height: 0 };

it.each([
  ['accepts a photo whose size the picker returns', 'web', size, undefined, true],
  ['rejects a file that the browser cannot show', 'web', {}, undefined, false],
  ['accepts a file of unknown type if the phone can show it', 'android', {}, size, true],
  ['rejects a file of unknown type if the phone cannot show it', 'android', {}, undefined, false],
] as const)('%s', async (_, system, picked, shownSize, isAccepted) => {
  jest.replaceProperty(Platform, 'OS', system);
  const image: { getSize: (uri: string) => Promise<typeof size> } = Image;
  jest.spyOn(image, 'getSize').mockImplementation(async () => {
    if (!shownSize) throw new Error('Not a picture.');
    return shownSize;
  });

  const measured = photoSize({ ...withoutSize, ...picked });
  if (isAccepted) expect(await measured).toEqual(size);
  else await expect(measured).rejects.toThrow();
});
