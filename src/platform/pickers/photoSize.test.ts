import { Image, Platform } from 'react-native';
import { photoSize } from './photoSize';

const size = { width: 40, height: 30 };
const unmeasured = { uri: 'file:///eu.png', width: 0, height: 0 };

it.each([
  ['a photo that the picker has measured is taken', 'web', size, undefined, true],
  ["a file that the browser can't draw is refused", 'web', {}, undefined, false],
  ['a file of unknown type is taken if the phone can draw it', 'android', {}, size, true],
  ["a file of unknown type is refused if the phone can't draw it", 'android', {}, undefined, false],
] as const)('%s', async (_, system, picked, drawn, isTaken) => {
  jest.replaceProperty(Platform, 'OS', system);
  const image: { getSize: (uri: string) => Promise<typeof size> } = Image;
  jest.spyOn(image, 'getSize').mockImplementation(async () => {
    if (!drawn) throw new Error('Not a picture.');
    return drawn;
  });

  const measured = photoSize({ ...unmeasured, ...picked });
  if (isTaken) expect(await measured).toEqual(size);
  else await expect(measured).rejects.toThrow();
});
