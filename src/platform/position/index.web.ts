import type { Coordinates, Position } from './types';
import { longestSearch, maxAge, withinLimit } from './withinLimit';

const locate = () =>
  new Promise<Coordinates>((resolve, reject) => {
    const onFound = ({ coords }: GeolocationPosition) =>
      resolve({ latitude: coords.latitude, longitude: coords.longitude });
    navigator.geolocation.getCurrentPosition(onFound, reject, { timeout: longestSearch, maximumAge: maxAge });
  });

// Browsers hide the position from pages that were not loaded over HTTPS.
export const { readPosition }: Position = {
  readPosition: async () => (navigator.geolocation ? withinLimit(locate()) : null),
};
