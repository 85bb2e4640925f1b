/** A browser fills these in itself, and complains about a page that tries. */
export const forbiddenHeaders: readonly string[] = ['Cookie', 'User-Agent'];
