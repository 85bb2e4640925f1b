import type { Product, Work } from './product';

const prideAndPrejudice: Work = {
  id: '1101',
  title: 'Pride and Prejudice',
  contributors: [{ name: 'Jane Austen', role: 'Author', url: '/b/contributor/jane-austen/_/N-1101' }],
};

const everything: Product[] = [
  {
    ean: '9780000110107',
    work: prideAndPrejudice,
    skuType: 'book',
    format: 'Paperback',
    listPrice: 9.99,
    salePrice: 8.99,
    availability: 'inStock',
    publisher: 'Quillfield Classics',
    releaseDate: '2024-03-05',
    salesRank: 212,
  },
  {
    ean: '9780000110114',
    work: prideAndPrejudice,
    skuType: 'eBook',
    format: 'PAGELYN Book',
    listPrice: 3.99,
    salePrice: 3.99,
    availability: 'inStock',
    publisher: 'Quillfield Classics',
    releaseDate: '2024-03-05',
    salesRank: 1480,
  },
];

/** Every article of the shop by its EAN. */
export const products: Record<string, Product> = Object.fromEntries(
  everything.map((product) => [product.ean, product]),
);
