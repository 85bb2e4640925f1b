import type { Position } from './location';

export type { Position };

/** Roughly where the browser is. It asks the customer first. */
export const askForPosition = () =>
  new Promise<Position | 'refused' | null>((resolve) => {
    if (!navigator.geolocation) return resolve(null);
    navigator.geolocation.getCurrentPosition(
      ({ coords }) => resolve({ latitude: coords.latitude, longitude: coords.longitude }),
      ({ code, PERMISSION_DENIED }) => resolve(code === PERMISSION_DENIED ? 'refused' : null),
      { timeout: 5000, maximumAge: 10_000 },
    );
  });

/** The same; null when they decline or nothing is found. */
export async function currentPosition(): Promise<Position | null> {
  const position = await askForPosition();
  return position === 'refused' ? null : position;
}
