/** The authors who have a page of their own in the shop, with their lives as HTML. */
export const lives: Record<string, string> = {
  'Jane Austen': '<p>…</p>',
};
