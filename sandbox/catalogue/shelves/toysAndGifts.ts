/*
 * Builds the list of games, toys, reader gifts and gift cards in the same Title shape that books
 * use, so code that walks titles and their editions can treat them alike. Book fields with no
 * meaning here are left out or empty: credits is an empty object on each title, and no edition has
 * pages. Size, age range and safety warning carry the product facts instead. Blurbs pass through
 * prose once, when the module loads, and the finished array is the only export.
 */
import type { Title } from '../product';
import { prose } from '../prose';

/**
 * Shared by the puzzle and the board game so that both show exactly the same wording. It is set as
 * warning on the edition, the thing that is actually sold, while the recommended age sits in the
 * title's details. The text rules out children under 3, so it fits the two games, with ageFrom at
 * 10 and 8 years, and would contradict an item such as the wooden train, which starts at 2.
 */
const SMALL_PARTS = 'Warning: Choking Hazard. Small parts. Not for children under 3 years.';

/**
 * Eans follow one pattern: 2100000, the title id, the edition's place from zero, then the EAN-13
 * check digit. Id 4101 at place 0 has a weighted sum of 19 and so ends in 1. A size is three
 * numbers, and the nine-inch hedgehog with [7, 6, 9] shows the height last, in inches. Gift cards
 * have neither size nor salesRank, and the notebook has no rank either, so code reading those
 * fields must cope with their absence. The notebook keeps a price of 12.5 although isNeverForSale
 * is set, so a price alone doesn't mean that an item can be bought.
 */
export const toysAndGifts: Title[] = [
  {
    id: '4101',
    title: 'The Reading Room: 1000-Piece Puzzle',
    credits: {},
    publisher: 'Kitchen Table Games',
    subjects: ['Puzzles', 'Games'],
    collections: ['Long Winter Evenings'],
    overview: prose`
      Eleven people and two cats in a library in the rain. A thousand pieces, a poster to work from, and a spare piece of green lampshade,
      because we know what happens under sofas.
    `,
    details: { ageFrom: '10 Years' },
    editions: [
      {
        ean: '2100000410101',
        format: 'Game',
        price: 15.99,
        listPrice: 19.99,
        released: '2026-09-01',
        size: [13, 10, 2.3],
        salesRank: 92,
        warning: SMALL_PARTS,
      },
    ],
  },
  {
    id: '4102',
    title: 'Harbor Lights: The Board Game',
    credits: {},
    publisher: 'Kitchen Table Games',
    subjects: ['Board Games', 'Games'],
    collections: ['Staff Picks'],
    overview: prose`
      The fog comes in from the left. Everybody has one boat, one lamp and a different idea of where the harbor is. You win together or you
      swim together, in forty minutes, with two to five players.
    `,
    details: { ageFrom: '8 Years' },
    editions: [
      {
        ean: '2100000410200',
        format: 'Game',
        price: 39.99,
        released: '2026-10-06',
        size: [11.6, 11.6, 2.8],
        salesRank: 310,
        warning: SMALL_PARTS,
        pictures: 2,
      },
    ],
  },
  {
    id: '4103',
    title: 'Wooden Night Train',
    credits: {},
    publisher: 'Birch & Bolt',
    subjects: ['Toys', 'First Toys'],
    overview: prose`
      An engine, a sleeping car and a car for the moon. Solid beech, rounded corners, paint that survives being tasted. The magnets are
      inside, where small people can’t get at them.
    `,
    details: { ageFrom: '2 Years', ageTo: '5 Years' },
    editions: [
      {
        ean: '2100000410309',
        format: 'Toy',
        price: 24.99,
        released: '2025-08-19',
        size: [14, 5, 3.2],
        salesRank: 540,
      },
    ],
  },
  {
    id: '4104',
    title: 'Hodge the Hedgehog',
    credits: {},
    publisher: 'Birch & Bolt',
    subjects: ['Soft Toys', 'Toys', 'First Toys'],
    overview: prose`
      Nine inches of soft prickles with a library card around his neck. Hodge has read everything under the letter H. Wash him at 30
      degrees and let him dry near a window; he likes to look out.
    `,
    details: { ageFrom: '1 Year' },
    editions: [
      {
        ean: '2100000410408',
        format: 'Toy',
        price: 17.5,
        released: '2025-09-30',
        size: [7, 6, 9],
        salesRank: 205,
      },
    ],
  },
  {
    id: '4201',
    title: 'Brass Reading Lamp',
    credits: {},
    publisher: 'Quillfield Goods',
    subjects: ['Gifts for Readers', 'Home'],
    overview: prose`
      Clips to a headboard, a shelf or a thick book. Three kinds of white, one of them like candlelight, and a switch that doesn’t
      click, for people who don’t read alone. Charges with the cable of your phone.
    `,
    editions: [
      {
        ean: '2100000420100',
        format: 'Gift',
        price: 34.95,
        released: '2025-10-01',
        size: [3, 3, 14],
        salesRank: 388,
      },
    ],
  },
  {
    id: '4202',
    title: 'Canvas Book Tote',
    credits: {},
    publisher: 'Quillfield Goods',
    subjects: ['Gifts for Readers'],
    overview: prose`
      Carries nine paperbacks or one Cervantes. Heavy cotton, an inner pocket for keys, and straps long enough for a winter coat.
    `,
    editions: [
      {
        ean: '2100000420209',
        format: 'Gift',
        price: 19.95,
        released: '2024-05-01',
        size: [15, 16, 4],
        salesRank: 150,
      },
    ],
  },
  {
    id: '4203',
    title: 'Walking Notebook',
    credits: {},
    publisher: 'Quillfield Goods',
    subjects: ['Gifts for Readers', 'Stationery'],
    overview: prose`
      Sixty-four blank pages that lie flat, in a cover that gets better in a coat pocket. Comes free with the books on our Walkers and
      Wanderers table.
    `,
    editions: [
      {
        ean: '2100000420308',
        format: 'Gift',
        price: 12.5,
        released: '2026-03-01',
        size: [4, 6, 0.4],
        isNeverForSale: true,
      },
    ],
  },
  {
    id: '5101',
    title: 'Quillfield Gift Card',
    credits: {},
    publisher: 'Quillfield',
    subjects: ['Gift Cards'],
    overview: prose`
      For the reader who has everything except the next book. Good in all our stores and cafés, online and in the app. It never expires.
    `,
    editions: [
      { ean: '2100000510108', format: 'Gift Card', price: 25, released: '2020-01-01' },
      { ean: '2100000510115', format: 'eGift Card', price: 25 },
    ],
  },
];
