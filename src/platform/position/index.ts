import type { Coordinates, Position } from './types';

const timeLimit = 10_000;
const maxAge = 300_000;

async function locate(): Promise<Coordinates | null> {
  const { Accuracy, getCurrentPositionAsync, getLastKnownPositionAsync } = await import('expo-location');
  const found =
    (await getLastKnownPositionAsync({ maxAge: maxAge })) ??
    (await getCurrentPositionAsync({ accuracy: Accuracy.Balanced }));
  return { latitude: found.coords.latitude, longitude: found.coords.longitude };
}

export const { readPosition }: Position = {
  readPosition: () =>
    new Promise((resolve) => {
      const timer = setTimeout(() => resolve(null), timeLimit);
      locate()
        .catch(() => null)
        .then((position) => {
          clearTimeout(timer);
          resolve(position);
        });
    }),
};
