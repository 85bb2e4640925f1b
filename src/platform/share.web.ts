import type { Shared } from './share';

export type { Shared };

/** Where the browser has no share sheet, the text goes to the clipboard. */
export async function share({ message, title, url }: Shared) {
  if (!navigator.share) return navigator.clipboard.writeText(url ? `${message}\n${url}` : message);
  await navigator.share({ text: message, title, url }).catch((error: Error) => {
    if (error.name !== 'AbortError') throw error;
  });
}
