export const readerTypes = [
  'Avid Reader',
  'Casual Reader',
  'Student',
  'Teacher',
  'Parent',
  'Book Club Member',
] as const;

export type Review = {
  stars: 1 | 2 | 3 | 4 | 5;
  by: string;
  /** "2026-11-02" */
  on: string;
  title?: string;
  text?: string;
  /** How many found it helpful. */
  helpful?: number;
  reader?: (typeof readerTypes)[number];
  /** Whether the reviewer gives something away; absent when the question wasn't answered. */
  spoilers?: boolean;
};
