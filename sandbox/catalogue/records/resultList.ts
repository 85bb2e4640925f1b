import { code, pictureAddress } from '../addresses';
import type { Product } from '../product';
import { groupings, refine, sortings } from '../search';
import { contributorsOf } from './contributors';

const PAGE_SIZE = 20;

type ListRequest = {
  /** The codes of the refinements chosen. */
  chosen: string[];
  /** The address of the same list under other refinements, or in another order. */
  addressWith: (codes: string[], sort: string) => string;
  /** The label of an order. */
  sort?: string;
  page: number;
  /** A list of the best is neither narrowed down nor sorted. */
  type?: 'ResultsList' | 'TopXList';
};

/** A list of products as search and browse pages show it: one page of it, with its filters and its order. */
export function resultList(
  found: Product[],
  { chosen, addressWith, sort = '', page, type = 'ResultsList' }: ListRequest,
) {
  const refined = refine(found, chosen);
  const order = sortings[sort];
  const sorted = order ? refined.toSorted(order) : refined;
  const pageNumbers = Array.from(
    { length: Math.max(1, Math.ceil(sorted.length / PAGE_SIZE)) },
    (_, index) => index + 1,
  );
  const choices = Object.entries(groupings).map(([name, choicesOf]) => ({
    name,
    labels: [...new Set(refined.flatMap(choicesOf))],
  }));
  const isChosen = (label: string) => chosen.includes(code(label));
  return {
    breadcrumbs: {
      type: 'Breadcrumbs',
      breadcrumbs: true,
      navState: chosen.length > 0 ? addressWith(chosen, sort) : '',
      refinementCrumbs: choices.flatMap(({ labels }) =>
        labels.filter(isChosen).map((label) => ({
          label,
          removeAction: {
            navigationState: addressWith(
              chosen.filter((other) => other !== code(label)),
              sort,
            ),
          },
        })),
      ),
    },
    results: {
      type,
      totalNumRecs: sorted.length,
      records: sorted.slice((page - 1) * PAGE_SIZE, page * PAGE_SIZE).map(listRecord),
      sortOptions:
        type === 'TopXList'
          ? []
          : Object.keys(sortings).map((label) => ({
              label,
              selected: String(label === sort),
              navigationState: addressWith(chosen, label),
            })),
      pagination: {
        // The page that is shown has no address.
        pages: Object.fromEntries(
          pageNumbers.map((number) => [number, number === page ? '' : addressWith(chosen, sort)]),
        ),
        nextPage: { link: page < pageNumbers.length ? addressWith(chosen, sort) : '' },
      },
    },
    navigation: choices.map(({ name, labels }) => ({
      name,
      dimensionName: name,
      refinements: labels
        .filter((label) => !isChosen(label))
        .map((label) => ({ label, navigationState: addressWith([...chosen, code(label)], sort) })),
    })),
  };
}

export const listRecord = (product: Product) => {
  const { ean, work, skuType, parentFormat, salePrice, listPrice, availability } = product;
  const contributors = contributorsOf(product);
  const saving = Math.round((1 - salePrice / listPrice) * 100);
  const price = {
    listPrice: salePrice,
    oldPrice: listPrice,
    percentageSaveText: saving > 0 ? `Save ${saving}%` : '',
  };
  return {
    attributes: {
      commonId: ean,
      displayName: work.title,
      skuType,
      srchContributor: contributors[0]?.name ?? '',
      contributorDetails: [{ contributorDetails: contributors.map(({ name, url }) => ({ name, url })) }],
      ParentFormat: parentFormat,
      imageUrl: pictureAddress(ean),
      priceDetails: [{ formats: [price] }],
      salesRank: product.salesRank,
      // A list tells preorders by both marks.
      outOfStock: availability === 'outOfStock' || availability === 'preorder',
      preOrder: availability === 'preorder',
      isDisabled: availability === 'outOfStock',
    },
  };
};
