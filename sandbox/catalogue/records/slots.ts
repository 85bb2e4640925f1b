/*
 * Builds the slots of a browse page, each a plain object whose `subType` tells its kind. The
 * exported functions differ in the texts and fields they fill in, and all of them hand these to
 * `slot`, which adds the common type. Rows of products reuse the records of the result lists, so a
 * book looks the same in a row as in a search.
 */
import { ports } from '../../ports';
import { subjectPage } from '../addresses';
import type { Product } from '../product';
import { listRecord } from './resultList';

/** A place on a browse page that the shop's editors fill. What it carries depends on its kind. */
export type Slot = { type: string; subType: string } & Record<string, unknown>;

/**
 * `links` may be empty but not left out, since `tiles` reads its length.
 */
type Tile = { title: string; path: string; imageUrl: string; links: [title: string, path: string][] };

/**
 * Absolute, because the content comes from a port of its own and not from the page's host.
 */
const contentHost = `http://localhost:${ports.content}`;

/**
 * The content is spread last, so a `type` or `subType` in it would replace the one set here. As it
 * is typed only as an object, the compiler doesn't check the names of its fields.
 */
const slot = (subType: string, content: object): Slot => ({ type: 'RecordSpotlight', subType, ...content });

/**
 * Keeps the order of the products given and shows them all; a caller who wants a short row has to
 * cut the list first.
 */
export const coverRow = (title: string, products: Product[], seeAllLinkUrl: string) =>
  slot('default', { title, seeAllLinkUrl, records: products.map(listRecord) });

/**
 * Carries the same fields as `coverRow`; the subtype alone tells the two apart.
 */
export const describedRow = (title: string, products: Product[], seeAllLinkUrl: string) =>
  slot('defaultWithDesc', { title, seeAllLinkUrl, records: products.map(listRecord) });

/**
 * The heading, text and link are fixed and speak of short books, so the products passed in should
 * be short books too.
 */
export const editorialRow = (title: string, products: Product[]) =>
  slot('productEditorial', {
    title,
    heading: 'Finished before the kettle is cold',
    richText: '<p>Books of an afternoon. None of them needs a <em>bookmark</em>, all of them deserve one.</p>',
    seeAllLinkText: 'See all short books',
    seeAllLinkUrl: subjectPage('Short Novels'),
    records: products.map(listRecord),
  });

/**
 * Takes the first product and ignores the rest. An empty list gives empty records instead of an
 * error.
 */
const onePraisedBook = (products: Product[]) => ({
  seeAllLinkText: 'Find out more',
  seeAllLinkUrl: '/b/books/_/N-1fZ29Z8q8',
  records: products.slice(0, 1).map(listRecord),
});

/**
 * Put the book meant for the day first in the list, as `onePraisedBook` looks no further.
 */
export const bookOfTheDay = (products: Product[]) =>
  slot('todaysDeal', {
    title: 'Today’s deal',
    richText: '<p>A lower price until midnight, when it is best read anyway.</p>',
    ...onePraisedBook(products),
  });

/**
 * Has the same shape as `bookOfTheDay`, under another subtype and with other texts.
 */
export const featuredBook = (products: Product[]) =>
  slot('featuredEditorialSlot', {
    title: 'Our booksellers’ choice',
    richText: '<p>“Reader, I pressed it into the hands of <b>everybody I know</b>.”</p>',
    ...onePraisedBook(products),
  });

/** Pictures that lead to other pages, with further links beside them where a tile has some. */
export const tiles = (title: string, links: Tile[]) =>
  slot('FeaturedLinksContainer', {
    Title: title,
    showSubCategories: links.some((tile) => tile.links.length > 0),
    featuredLinks: links.map((tile) => ({
      primaryLinkText: tile.title,
      // These come without the scheme.
      imageUrl: tile.imageUrl.replace(/^https?:/, ''),
      primarySeeAllLinkUrl: tile.path,
      subLinks: tile.links.map(([subLinkValue, subLinkUrl]) => ({ subLinkValue, subLinkUrl })),
    })),
  });

/** A piece of HTML of the content host. */
export const contentSlot = (name: string) =>
  slot('CQContent', { cqHost: contentHost, description: `/content/ccr/h/browse/${name}.use.html` });

/**
 * The picture's address travels in `description`. The path is appended to the host as it is, so it
 * has to begin with a slash.
 */
export const pictureLink = (name: string, picturePath: string, promoLinkUrl: string) =>
  slot('Hero3', { name, title: name, description: contentHost + picturePath, promoLinkUrl });
