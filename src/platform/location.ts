import * as Location from 'expo-location';

export type Position = { latitude: number; longitude: number };

const MAX_AGE_MS = 10_000;
const TIMEOUT_MS = 5000;

/** Roughly where the phone is. Asks the customer first, where needed; null when they decline or nothing is found. */
export async function currentPosition(): Promise<Position | null> {
  try {
    const { granted } = await Location.requestForegroundPermissionsAsync();
    if (!granted) return null;
    const known = await Location.getLastKnownPositionAsync({ maxAge: MAX_AGE_MS });
    const found =
      known ?? (await withinTime(Location.getCurrentPositionAsync({ accuracy: Location.Accuracy.Balanced })));
    return found && { latitude: found.coords.latitude, longitude: found.coords.longitude };
  } catch {
    return null;
  }
}

const withinTime = <Found>(search: Promise<Found>) =>
  Promise.race([search, new Promise<null>((resolve) => setTimeout(resolve, TIMEOUT_MS, null))]);
