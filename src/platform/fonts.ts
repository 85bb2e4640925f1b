import { loadAsync } from 'expo-font';
import { fontFaces } from './fontFaces';

let loading: Promise<void> | undefined;

/** Never fails: in place of a missing face the phone takes its own. */
export function loadFonts(): Promise<void> {
  loading ??= loadAsync(fontFaces).catch(() => {});
  return loading;
}
