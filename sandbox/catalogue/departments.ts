/*
 * Puts together the shop's menu: for each department its page, its icon, its products and the rows
 * that the editors set above them. The small finders below pick products out of titles by type,
 * subject, collection or title. All of it is worked out once, when the module loads, so the lists
 * named here must stand before the departments that use them.
 */
import { pictureAddress, subjectPage } from './addresses';
import type { SkuType } from './formats';
import type { Product } from './product';
import { remainders, titles } from './products';
import {
  bookOfTheDay,
  contentSlot,
  coverRow,
  describedRow,
  editorialRow,
  featuredBook,
  pictureLink,
  type Slot,
  tiles,
} from './records/slots';
import { sortings } from './search';

export type Department = {
  title: string;
  /**
   * Rows in the slots repeat some of these paths as plain texts, such as that of the Bestsellers,
   * so a changed path has to be changed there too.
   */
  path: string;
  /** The name of its icon on the content host. */
  icon: string;
  /**
   * May be empty, as it is for Gift Cards. A product can be in several departments: each
   * bestseller is also among the Books.
   */
  products: Product[];
  /** What the editors have put above the products. */
  slots: Slot[];
  /** The products are a list of the best, in its order. */
  isRanking?: boolean;
  /** What finds its products, where its title doesn't. */
  searchWords?: string;
};

/**
 * Like the other finders, keeps the order of titles. Several types make one list, as with the
 * magazines on paper and on the e-reader.
 */
const ofType = (...types: SkuType[]) => titles.filter(({ skuType }) => types.includes(skuType));
/**
 * One shared subject is enough, and a product that has several of them still comes only once.
 * Subjects must be spelled exactly as in the work.
 */
const about = (...subjects: string[]) =>
  titles.filter(({ work }) => work.subjects.some((subject) => subjects.includes(subject)));
const inCollection = (name: string) => titles.filter(({ work }) => work.collections?.includes(name));
/**
 * May give several products of one title. The book of the day joins two such lists and takes the
 * last entry: one of Dracula, or of The Moonstone if there is no Dracula.
 */
const titled = (name: string) => titles.filter(({ work }) => work.title === name);

const books = ofType('book');
/**
 * Includes the books to read aloud, which the department also shows in a row of their own.
 */
const youngReaders = about('Fantasy for Young Readers', 'Books to Read Aloud', 'Picture Books');
const toys = ofType('otherNonDigital');
const music = ofType('music');
const films = ofType('movie');
/**
 * Sorts a copy, because books is also the list of the Books department and must keep its order.
 * With fewer than ten books the list is just shorter.
 */
const bestsellers = books.toSorted(sortings['Best Sellers']).slice(0, 10);

/** The page of a subject or collection with the picture of one of its products. */
const tileOf = (title: string, path: string, [product]: Product[], links: [title: string, path: string][] = []) => ({
  title,
  path,
  imageUrl: pictureAddress(product?.ean ?? ''),
  links,
});

/**
 * The picture is that of the first product with the main subject; the related ones become mere
 * links to their own pages. A tile for Essays with Philosophy and Short Stories thus shows an
 * essay's cover above two links.
 */
const subjectTile = (subject: string, ...related: string[]) =>
  tileOf(
    subject,
    subjectPage(subject),
    about(subject),
    related.map((name) => [name, subjectPage(name)]),
  );

/** The shop's departments, in the order of its menu. */
export const departments: Department[] = [
  {
    title: 'Books',
    path: '/b/books/_/N-29Z8q8',
    icon: 'book-open',
    products: books,
    // One of every kind that the editors can choose from.
    slots: [
      pictureLink(
        'A weekend on the moor',
        '/content/dam/sweepstakes/moor-weekend.jpg',
        '/w/hound/1204?ean=9780000120403',
      ),
      describedRow('A book for tonight', inCollection('Long Winter Evenings'), '/b/books/_/N-1fZ29Z8q8'),
      tiles('Browse by subject', [
        subjectTile('Detective Fiction'),
        subjectTile('Romance'),
        subjectTile('Adventure'),
        subjectTile('Science Fiction'),
        subjectTile('Nature Writing'),
      ]),
      bookOfTheDay(titled('The Moonstone').concat(titled('Dracula')).slice(-1)),
      editorialRow('Short enough for Sunday', inCollection('Short Enough for Sunday')),
      describedRow('Read twice, liked better', inCollection('Books to Read Twice'), '/b/books/_/N-1fZ29Z8q8'),
      featuredBook(titled('Jane Eyre')),
      tiles('More to explore', [
        subjectTile('Classic Fiction', 'World Classics', 'American Classics', 'Russian Classics'),
        subjectTile('Essays', 'Philosophy', 'Short Stories'),
      ]),
      coverRow('Bestsellers', bestsellers, '/b/books/_/N-1fZ29Z8q8'),
      contentSlot('reading-hour'),
    ],
  },
  {
    title: 'Bestsellers',
    path: '/b/books/_/N-1fZ29Z8q8',
    icon: 'trophy',
    products: bestsellers,
    slots: [],
    isRanking: true,
  },
  {
    title: 'Young Readers',
    path: '/b/young-readers/_/N-8r1',
    icon: 'rabbit',
    products: youngReaders,
    slots: [describedRow('To be read aloud', about('Books to Read Aloud'), '/b/young-readers/_/N-8r1')],
  },
  {
    title: 'Textbooks',
    path: '/b/textbooks/_/N-8q9',
    icon: 'graduation-cap',
    products: about('Textbooks', 'Reference'),
    slots: [],
  },
  {
    title: 'Toys & Games',
    path: '/b/toys-games/_/N-8r2',
    icon: 'puzzle',
    products: toys,
    slots: [coverRow('On the floor tonight', toys, '')],
  },
  { title: 'Music', path: '/b/music/_/N-8r3', icon: 'disc-3', products: music, slots: [] },
  { title: 'Films', path: '/b/films/_/N-8r4', icon: 'clapperboard', products: films, slots: [] },
  {
    title: 'Magazines',
    path: '/b/magazines/_/N-8r5',
    icon: 'newspaper',
    products: ofType('magazine', 'eMagazine'),
    slots: [],
  },
  { title: 'Gift Cards', path: '/b/gift-cards/_/N-8rg', icon: 'gift', products: [], slots: [] },
  {
    title: 'Remainders',
    path: '/b/remainders/_/N-8r6',
    icon: 'warehouse',
    products: remainders,
    slots: [],
    searchWords: 'half price',
  },
];
