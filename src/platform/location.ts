import * as Location from 'expo-location';
import { AppState } from 'react-native';

export type Position = { latitude: number; longitude: number };

const MAX_AGE_MS = 10_000;
const TIMEOUT_MS = 5000;
/** By then a phone has covered the app with its question. */
const QUESTION_MS = 3000;

/**
 * Roughly where the phone is; null when the app may not know, or nothing is found. The customer is asked once, and never
 * again: an Android phone would put the question, and that for its location to be switched on, before every page.
 */
export async function currentPosition(): Promise<Position | null> {
  try {
    const { granted, status } = await Location.getForegroundPermissionsAsync();
    return granted || (status === 'undetermined' && (await ask())) ? await findPhone() : null;
  } catch {
    return null;
  }
}

/** The same for customers who have just asked for it. They may be asked once more, and be offered to switch it on. */
export async function askForPosition(): Promise<Position | 'refused' | null> {
  try {
    const { granted } = await Location.getForegroundPermissionsAsync();
    if (!granted && !(await ask())) return 'refused';
    // Without it, an Android phone may still find itself by satellites.
    await answerTo(Location.enableNetworkProviderAsync()).catch(() => {});
    return await findPhone();
  } catch {
    return null;
  }
}

let asking: Promise<boolean> | undefined;

/** One question for all who want to know: an iPhone answers only the last of several. */
function ask() {
  asking ??= askOnce().finally(() => {
    asking = undefined;
  });
  return asking;
}

async function askOnce() {
  await answerTo(Location.requestForegroundPermissionsAsync());
  return (await Location.getForegroundPermissionsAsync()).granted;
}

/** Goes on without an answer when the app is in front and stays there: a question that the phone took away has none. */
function answerTo(question: Promise<unknown>) {
  return new Promise<void>((resolve, reject) => {
    let timer: ReturnType<typeof setTimeout>;
    const follow = (state: string | null | undefined) => {
      clearTimeout(timer);
      if (state === 'active') timer = setTimeout(end, QUESTION_MS);
    };
    const subscription = AppState.addEventListener('change', follow);
    const end = () => {
      clearTimeout(timer);
      subscription.remove();
      resolve();
    };
    follow(AppState.currentState);
    question.catch(reject).finally(end);
  });
}

async function findPhone(): Promise<Position | null> {
  const found =
    (await Location.getLastKnownPositionAsync({ maxAge: MAX_AGE_MS })) ??
    (await withinTime(search())) ??
    (await Location.getLastKnownPositionAsync());
  return found && { latitude: found.coords.latitude, longitude: found.coords.longitude };
}

/** An iPhone looks for up to ten seconds, unless the least accuracy will do. */
const search = () =>
  Location.getCurrentPositionAsync({ accuracy: Location.Accuracy.Lowest, mayShowUserSettingsDialog: false }).catch(
    () => null,
  );

const withinTime = <Found>(search: Promise<Found>) =>
  Promise.race([search, new Promise<null>((resolve) => setTimeout(resolve, TIMEOUT_MS, null))]);
