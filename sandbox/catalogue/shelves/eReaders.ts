import type { Title } from '../product';
import { prose } from '../prose';

/** The e-readers, with the plans that protect them. */
export const eReaders: Title[] = [
  {
    id: '6101',
    title: 'PAGELYN Glow',
    credits: {},
    publisher: 'Quillfield',
    subjects: ['E-Readers'],
    collections: ['Staff Picks'],
    overview: prose`
      A six-inch page that looks like paper in the sun and like candlelight at midnight. It weighs less than a bar of chocolate, holds
      more books than your hallway, and needs a plug about once a month.

      Real buttons on both sides, because your thumb knows where it is.
    `,
    editions: [
      {
        ean: '2100000610105',
        format: 'PAGELYN',
        price: 129.99,
        listPrice: 149.99,
        released: '2026-05-05',
        edition: '32 GB',
        size: [4.4, 6.3, 0.3],
        salesRank: 12,
        pictures: 2,
      },
    ],
  },
  {
    id: '6102',
    title: 'PAGELYN Glow Plus',
    credits: {},
    publisher: 'Quillfield',
    subjects: ['E-Readers'],
    overview: prose`
      The same light on a larger page, and it doesn’t mind the bath. Nearly eight inches, waterproof, with audiobooks over Bluetooth for
      when your hands are wet.
    `,
    editions: [
      {
        ean: '2100000610204',
        format: 'PAGELYN',
        price: 199.99,
        released: '2026-05-05',
        edition: '64 GB',
        size: [5.6, 7.2, 0.3],
        salesRank: 48,
        pictures: 2,
      },
    ],
  },
  {
    id: '6201',
    title: 'PAGELYN Protect',
    credits: {},
    publisher: 'Quillfield',
    subjects: [],
    overview: prose`Covers your e-reader against drops, spills, power surges and age.`,
    editions: [
      { ean: '2100000620104', format: 'Protection Plan', price: 34.99, released: '2024-01-01', edition: '3 years' },
      { ean: '2100000620111', format: 'Protection Plan', price: 24.99, edition: '2 years' },
    ],
  },
];
