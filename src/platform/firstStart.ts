import { File, Paths } from 'expo-file-system';

/** True once: at the first start after the app was installed. */
export function isFirstStart() {
  const mark = new File(Paths.document, 'has-started');
  if (mark.exists) return false;
  mark.create();
  return true;
}
