/*
 * Builds the home page's content once, while the module loads, as a plain array of slots. Small
 * helpers pick articles from the shared titles by table, subject, title or type, some sort or cut
 * what they find, and recordsOf turns the result into records that are spread into a slot. Layouts
 * with several lists carry one common set of records, and numbered text fields refer to them by
 * EAN. The helpers are constants, so those that the slots call must be initialized above
 * homeSlots.
 */
import { ports } from '../ports';
import { authorPage, collectionPage, pictureAddress, productPage, promotionAddress, subjectPage } from './addresses';
import type { Product } from './product';
import { titles } from './products';
import { sortings } from './search';

/**
 * The name must match exactly, capitals included. A title without collections yields undefined
 * here and drops out; a name that no title carries gives an empty list, not an error.
 */
const inCollection = (name: string) => titles.filter(({ work }) => work.collections?.includes(name));
const about = (subject: string) => titles.filter(({ work }) => work.subjects.includes(subject));
const titled = (name: string) => titles.filter(({ work }) => work.title === name);
/**
 * Judged by the article that stands in front of its title: if that is an eBook, the title is
 * missing here even when it also has a paperback.
 */
const books = titles.filter(({ skuType }) => skuType === 'book');

/**
 * toSorted returns a new array. An in-place sort would reorder titles itself, which other modules
 * share, whenever it was handed that array.
 */
const bestFirst = (found: Product[]) => found.toSorted(sortings['Best Sellers']);
const newestFirst = (found: Product[]) => found.toSorted(sortings['Newest to Oldest']);

/** A place on the home page that the shop's editors fill. Its type names a layout. */
const slot = (layout: string, content: object) => ({ type: `HomePageOneColumn${layout}`, ...content });

/** Each attribute is a list, also of one. */
const recordOf = ({ ean, work }: Product) => ({
  attributes: {
    'common.id': [ean],
    P_Display_Name: [work.title],
    ...(work.credits.Author && { P_key_Contributor_List: work.credits.Author }),
    P_Image_Url: [pictureAddress(ean)],
  },
});
/**
 * Returns an object instead of the bare array so that callers can spread it into a slot's content.
 * Nothing found gives an empty records list.
 */
const recordsOf = (found: Product[]) => ({ records: found.map(recordOf) });

/** Product numbers come in a text of lines. */
const linesOf = (found: Product[]) => found.map(({ ean }) => ean).join('\r\n');

/**
 * The text goes out as it is, so it may hold tags and has to escape its own ampersands. It may
 * also be empty, as with the white whale.
 */
const promotion = (richText: string, picture: string, promoLinkUrl: string) => ({
  richText,
  promoImageUrl: promotionAddress(picture),
  promoLinkUrl,
});

/**
 * The subject is needed only where the label differs from the subject page's name: "Mystery" leads
 * to "Detective Fiction", while "Romance" leads to its own page.
 */
const genre = (name: string, icon: string, subject = name) => ({
  name,
  promoLinkUrl: subjectPage(subject),
  promoImageUrl: `http://localhost:${ports.content}/content/dam/ccr/icons/${icon}.svg`,
});

/** A layout that shows several lists numbers their fields, from 1 on. */
const numbered = (fields: Record<string, string>[]) =>
  Object.assign({}, ...fields.map((list, index) => mapKeys(list, (name) => `${name}${index + 1}`)));

/**
 * Values stay as they are. The number that the caller appends keeps the lists apart when they are
 * merged: url becomes url1 and url2, where a plain url would survive only from the last list.
 */
const mapKeys = (record: Record<string, string>, rename: (name: string) => string) =>
  Object.fromEntries(Object.entries(record).map(([name, value]) => [rename(name), value]));

/**
 * The Set compares by identity, which works because the lists are all filtered from titles and so
 * share its objects. A book on two tables gets one record, but its EAN stands in both eanList1 and
 * eanList2.
 */
const collections = (...tables: [name: string, url: string, found: Product[]][]) => ({
  ...recordsOf([...new Set(tables.flatMap(([, , found]) => found))]),
  ...numbered(tables.map(([subHeader, url, found]) => ({ subHeader, url, eanList: linesOf(found) }))),
});

/**
 * A book in several lists keeps the place where it first appears. Lists A, B, C and B, D, E give
 * the records A, B, C, D, E, so the order of the arguments matters.
 */
const bestOf = (...lists: [copy: string, url: string, found: Product[]][]) => ({
  // The ranks follow the order of the records.
  ...recordsOf([...new Set(lists.flatMap(([, , found]) => found))]),
  ...numbered(lists.map(([copy, url, found]) => ({ copy, url, eanList: linesOf(found) }))),
});

/**
 * Undefined if no title has this name; the promotion below then gets an empty link instead of
 * failing while the module loads.
 */
const [mobyDick] = titled('Moby-Dick');
/**
 * Takes the first three in shelf order, without sorting, or fewer if there aren't three.
 */
const byThemselves = (found: Product[]) => found.slice(0, 3);

/** What the app opens with: one slot of every layout, and two that it doesn't know. */
export const homeSlots = [
  slot('ContainerApp', {
    name: 'Promotions',
    contents: [
      {
        TabContainer: [
          promotion('<p>For <b>long winter</b> evenings</p>', 'winter-evening', collectionPage('Long Winter Evenings')),
          promotion('Cases for a foggy night', 'foggy-street', subjectPage('Detective Fiction')),
          promotion('Toys &amp; games by starlight', 'night-train', '/b/toys-games/_/N-8r2'),
          promotion('', 'white-whale', mobyDick ? productPage(mobyDick.work, mobyDick.ean) : ''),
        ],
      },
    ],
  }),
  slot('RecordSpotlightWithSixEansApp', {
    title: 'A book for tonight',
    seeAllLinkUrl: collectionPage('Long Winter Evenings'),
    ...recordsOf(inCollection('Long Winter Evenings')),
  }),
  slot('RecordSpotlightFeaturedEditorialApp', {
    name: 'pick',
    title: 'Our monthly pick',
    richText:
      '<p>Count the bridges in this one. Then read it again for the flowers: our booksellers have, and they still ' +
      'argue about the last page.</p>',
    asLinks: { contributor: `Virginia Woolf:${authorPage('Virginia Woolf')}` },
    ...recordsOf(titled('Mrs Dalloway')),
  }),
  slot('RecordSpotlightCarouselApp', {
    title: 'Staff Picks',
    seeAllLinkUrl: collectionPage('Staff Picks'),
    ...recordsOf(inCollection('Staff Picks')),
  }),
  slot('BooksWeLoveRecordSpotlightGridViewApp', {
    title: 'Books we love',
    hexValue: '#134a52',
    richText: 'Read twice, liked better. Six that grow with their readers.',
    seeAllLinkUrl: collectionPage('Books to Read Twice'),
    ...recordsOf(inCollection('Books to Read Twice')),
  }),
  slot('MoreToExploreRecordSpotlightProductEditorialApp', {
    title: 'More to explore',
    ...collections(
      ['Sea stories', subjectPage('Sea Stories'), byThemselves(about('Sea Stories'))],
      ['To be read aloud', subjectPage('Books to Read Aloud'), byThemselves(about('Books to Read Aloud'))],
      ['Short enough for Sunday', collectionPage('Short Enough for Sunday'), inCollection('Short Enough for Sunday')],
      ['Walkers & wanderers', collectionPage('Walkers and Wanderers'), inCollection('Walkers and Wanderers')],
    ),
  }),
  slot(
    'TopXListApp',
    bestOf(
      ['Top Classics', subjectPage('Classic Fiction'), bestFirst(about('Classic Fiction')).slice(0, 3)],
      ['Top Adventures', subjectPage('Adventure'), bestFirst(about('Adventure')).slice(0, 3)],
      ['Top Gothic', subjectPage('Gothic'), bestFirst(about('Gothic')).slice(0, 3)],
    ),
  ),
  slot('RecordSpotlightCarouselNoProductDetailApp', {
    title: 'New &amp; Noted',
    seeAllLinkUrl: '/b/books/_/N-29Z8q8',
    ...recordsOf(newestFirst(titles).slice(0, 14)),
  }),
  slot('RecordSpotlightApp', {
    name: 'spot',
    title: 'Spotlight',
    richText: 'Thirty-three numbers, one dog, and no daylight before the last chapter.',
    ...recordsOf(titled('The Hound of the Baskervilles')),
  }),
  slot('TopXListAppMultiple', {
    name: 'Bestsellers',
    title: 'This week’s bestsellers',
    url: '/b/books/_/N-1fZ29Z8q8',
    ...recordsOf(bestFirst(books).slice(0, 9)),
  }),
  slot('RecentlyViewedApp', { name: 'Recently Viewed' }),
  slot('ShopByGenreApp', {
    contents: [
      {
        TabContainer: [
          genre('Mystery', 'fingerprint', 'Detective Fiction'),
          genre('Romance', 'heart'),
          genre('Adventure', 'compass'),
          genre('Science Fiction', 'rocket'),
          genre('Nature', 'leaf', 'Nature Writing'),
          { name: 'Closed for stocktaking', promoLinkUrl: '', promoImageUrl: '' },
          genre('Cooking', 'cooking-pot'),
        ],
      },
    ],
  }),
  slot('BooksWeLoveRecordSpotlightApp', { title: 'A layout of the past' }),
  { type: 'HomePageOneColumnFromTheFuture' },
];
