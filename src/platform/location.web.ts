import type { Position } from './location';

/** Roughly where the browser is. It asks the customer first; null when they decline or nothing is found. */
export const currentPosition = () =>
  new Promise<Position | null>((resolve) => {
    if (!navigator.geolocation) return resolve(null);
    navigator.geolocation.getCurrentPosition(
      ({ coords }) => resolve({ latitude: coords.latitude, longitude: coords.longitude }),
      () => resolve(null),
      { timeout: 5000, maximumAge: 10_000 },
    );
  });
