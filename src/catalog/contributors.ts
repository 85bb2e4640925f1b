/*
 * Sorts the people credited with a product by its skuType and their roles, and words some of them
 * as text. extractContributors fills its four lists through filters that each check the kind of
 * product themselves, so a list that doesn't apply is empty and not missing.
 */
import type { Contributor, ProductRecord } from './productRecord';
import { contributorsAudioTypes, contributorsMovieTypes, productTypes } from './vocabulary';

export type Person = { name: string; url?: string };

/** Who made a product. Films have directors and a cast only, audiobooks authors and narrators, all others contributors. */
export type BookAuthors = { directors: Person[]; cast: Person[]; contributors: Person[]; narrators: Person[] };

type Credited = Pick<ProductRecord, 'skuType' | 'contributors'>;
type MovieRole = (typeof contributorsMovieTypes)[keyof typeof contributorsMovieTypes];

/**
 * Drops the role and keeps name and url. Null or missing contributors give an empty list, and
 * without a test everyone is kept.
 */
const people = ({ contributors }: Credited, belongs: (contributor: Contributor) => boolean = () => true): Person[] =>
  (contributors ?? []).filter(belongs).map(({ name, url }) => ({ name, url }));

/**
 * The credited role is lowercased before the comparison, so "DIRECTOR" and "Director" count alike.
 * Audiobook roles are compared exactly as they are sent.
 */
export const filterMovieContributors = (record: Credited, role: MovieRole) =>
  record.skuType === productTypes.MOVIE
    ? people(record, (person) => typeof person.role === 'string' && person.role.toLowerCase() === role)
    : [];

export function extractAuthors(record: Credited) {
  if (record.skuType === productTypes.MOVIE) return [];
  return record.skuType === productTypes.AUDIO
    ? people(record, ({ role }) => role === contributorsAudioTypes.AUTHOR)
    : people(record);
}

export const extractNarrators = (record: Credited) =>
  record.skuType === productTypes.AUDIO ? people(record, ({ role }) => role === contributorsAudioTypes.NARRATOR) : [];

export const extractContributors = (record: Credited): BookAuthors => ({
  directors: filterMovieContributors(record, contributorsMovieTypes.DIRECTOR),
  cast: filterMovieContributors(record, contributorsMovieTypes.CAST),
  contributors: extractAuthors(record),
  narrators: extractNarrators(record),
});

type Written = { authors?: { contributors?: readonly { name?: string }[] } };

/** Who has written a book, as a sentence names them. */
export const authorNames = ({ authors }: Written) =>
  (authors?.contributors ?? []).flatMap(({ name }) => name ?? []).join(', ');

/** Who reads an audiobook: "Narrated by A, B & C". Empty when nobody does. */
export function getNarrators(contributors?: readonly Contributor[] | null) {
  // Narrators without a name are dropped here, so they leave no stray comma.
  const names = (contributors ?? []).flatMap(({ role, name }) =>
    role === contributorsAudioTypes.NARRATOR && name ? name : [],
  );
  // Taking the last name off leaves in names just those that go before the "&". A alone leaves
  // none and gets no "&"; A and B become "A & B".
  const last = names.pop();
  if (!last) return '';
  return `${contributorsAudioTypes.NARRATOR} ${names.length > 0 ? `${names.join(', ')} & ` : ''}${last}`;
}
