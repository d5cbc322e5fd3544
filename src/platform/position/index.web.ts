import type { Position } from './types';

export const { readPosition }: Position = {
  readPosition: () =>
    new Promise((resolve) => {
      // Browsers hide the position from pages that were not loaded over HTTPS.
      if (!navigator.geolocation) return resolve(null);
      navigator.geolocation.getCurrentPosition(
        ({ coords }) => resolve({ latitude: coords.latitude, longitude: coords.longitude }),
        () => resolve(null),
        { timeout: 10_000, maximumAge: 300_000 },
      );
    }),
};
