/*
 * Ranks the shop's other titles by what they share with one work: a full point for a subject, half
 * a point for an author. Two subjects and one author make 2.5.
 */
import type { Product } from './product';
import { titles } from './products';

/** Titles that somebody who likes this one may like too, the likeliest first. */
export function recommendedWith({ work }: Product): Product[] {
  const kinshipWith = (other: Product) => {
    const sharedSubjects = other.work.subjects.filter((subject) => work.subjects.includes(subject)).length;
    const sharedAuthors = (other.work.credits.Author ?? []).filter((name) =>
      work.credits.Author?.includes(name),
    ).length;
    return sharedSubjects + sharedAuthors / 2;
  };
  // Works are compared by identity, and titles with nothing in common stay in, at the end. On a
  // tie the lower sales rank wins, a missing one counting as 1,000,000.
  return titles
    .filter((other) => other.work !== work)
    .toSorted((a, b) => kinshipWith(b) - kinshipWith(a) || (a.salesRank ?? 1e6) - (b.salesRank ?? 1e6));
}
