/**
 * Keeps text files in the browser's local storage, with the path as key. An append drops the
 * oldest characters beyond the limit.
 */
const KEPT_LENGTH = 200_000;

export const fileOutsideBackups = (folderName: string, name: string) => `/${folderName}/${name}`;

export function appendText(path: string, text: string) {
  const earlier = window.localStorage.getItem(path) ?? '';
  window.localStorage.setItem(path, (earlier + text).slice(-KEPT_LENGTH));
}

/**
 * An emptied file still exists: reading it gives an empty text instead of raising.
 */
export const clearText = (path: string) => window.localStorage.setItem(path, '');

export async function readText(path: string) {
  const text = window.localStorage.getItem(path);
  if (text === null) throw new Error(`There is no file ${path}`);
  return text;
}
