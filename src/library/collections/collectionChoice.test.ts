/*
 * Runs three lists, one private and two public, one of these without a name, through both sorts
 * and both filters and compares the names that come out.
 */
import type { Collection } from './collection';
import { type CollectionChoice, chosenCollections } from './collectionChoice';

const list = (name: string, createdDate: string, isPublic = false) =>
  ({ name, createdDate, public: isPublic }) as Collection;
/**
 * The capital Z tells a plain comparison, which puts it before "apple", from one that ignores
 * case.
 */
const lists = [list('apple', '2026-01-01'), list('', '2026-03-01', true), list('Zebra', '2026-02-01', true)];

test.each<[CollectionChoice, string[]]>([
  [{ sort: 'date_added' }, ['', 'Zebra', 'apple']],
  [{ sort: 'a-z' }, ['Zebra', 'apple', '']],
  [{ sort: 'a-z', filter: 'public' }, ['Zebra', '']],
  [{ sort: 'date_added', filter: 'privacy' }, ['apple']],
])('a reader’s lists by %j', (choice, expected) => {
  expect(chosenCollections(lists, choice).map(({ name }) => name)).toEqual(expected);
});
