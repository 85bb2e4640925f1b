import { File, Paths } from 'expo-file-system';

/** True once: at the first start after the app was installed. Never on a phone that can't remember it. */
export function isFirstStart() {
  try {
    const mark = new File(Paths.document, 'has-started');
    if (mark.exists) return false;
    mark.create();
    return true;
  } catch {
    return false;
  }
}
