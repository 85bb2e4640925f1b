/*
 * Picks the lists that match a privacy filter and puts them in order, newest first or by name.
 */
import type { Collection } from './collection';

export const CollectionsSortNames = { DATE_ADDED: 'date_added', A_Z: 'a-z' } as const;
export const CollectionPrivacyNames = { PRIVACY: 'privacy', PUBLIC: 'public' } as const;

/** In which order a reader's lists stand, and which of them; without a filter, all. */
export type CollectionChoice = {
  sort: (typeof CollectionsSortNames)[keyof typeof CollectionsSortNames];
  filter?: (typeof CollectionPrivacyNames)[keyof typeof CollectionPrivacyNames];
};

export const allByDate: CollectionChoice = { sort: CollectionsSortNames.DATE_ADDED };

export function chosenCollections(collections: readonly Collection[], { sort, filter }: CollectionChoice) {
  // The filter makes a new array even when it keeps everything, so the sorts below, which work in
  // place, leave the caller's array alone.
  const chosen = collections.filter((each) => !filter || each.public === (filter === CollectionPrivacyNames.PUBLIC));
  if (sort === CollectionsSortNames.DATE_ADDED)
    return chosen.sort((a, b) => b.createdDate.localeCompare(a.createdDate));
  // A list without a name sorts as "zzz", which puts it after "Zebra" and "apple" instead of
  // before them.
  const nameOf = ({ name }: Collection) => name || 'zzz';
  return chosen.sort((a, b) => (nameOf(a) < nameOf(b) ? -1 : Number(nameOf(a) > nameOf(b))));
}
