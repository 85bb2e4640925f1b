/*
 * Gathers what the tabs of a product page say, mostly from the work, so editions of one title
 * share their texts. Numbers, sizes and dates come from the product itself. Parts that a work
 * lacks stay undefined or empty, and nothing here fails for want of them.
 */
import { nameSearch, portraitAddress } from '../addresses';
import { dayOf, shortDate } from '../dates';
import { lives } from '../people';
import type { Credits, Product, Work } from '../product';
import { type Contributor, contributorsIn } from './contributors';

/**
 * Roles are matched by their exact spelling; one that isn't listed counts as a performance.
 */
const BEHIND_THE_SCENES = ['Director', 'Producer', 'Engineer', 'Sleeve Notes', 'Screenplay', 'Camera'];

/** The texts under a product's price, and its details, as the commerce gateway tells them. */
export function tabsOf(product: Product) {
  const { work } = product;
  // The first author with a known life, not simply the first: if the first of two has none, the
  // second is presented.
  const author = work.credits.Author?.find((name) => name in lives);
  return {
    Overview: work.overview,
    booksellerContent: work.booksellerNotes && `<h3>Notes From Your Bookseller</h3>\n${work.booksellerNotes}`,
    EditorialReviews: work.editorialReviews,
    TOC: work.chapters && `<ol>${work.chapters.map((chapter) => `<li>${chapter}</li>`).join('')}</ol>`,
    MeetTheAuthor: author && lives[author],
    authorDetails: author ? { authorImageUrl: portraitAddress(author) } : {},
    tracks: tracksOf(work),
    contributors: creditsOf(product),
    productDetails: detailsOf(product),
  };
}

/**
 * Puts the tracks of several discs into one list, where each track keeps the number of its disc.
 */
const tracksOf = ({ discs }: Work) =>
  discs?.flatMap(({ disc, tracks }) => tracks.map((trackTitle) => ({ trackTitle, discNumber: disc })));

/** Only music and films have them. */
function creditsOf({ skuType, work }: Product): { contributorJobType?: Record<string, Contributor[]> } {
  // Other types get an empty object, without the key.
  if (skuType !== 'music' && skuType !== 'movie') return {};
  // Called once with each flag, so every role lands in exactly one of the two groups.
  const pick = (isBehindTheScenes: boolean): Credits =>
    Object.fromEntries(
      Object.entries(work.credits).filter(([role]) => BEHIND_THE_SCENES.includes(role) === isBehindTheScenes),
    );
  // Reads the credits of the work; those that a single edition adds are not among them.
  return { contributorJobType: { Performance: contributorsIn(pick(false)), Production: contributorsIn(pick(true)) } };
}

function detailsOf(product: Product) {
  const { ean, work, publisher, minutes, size } = product;
  // Sizes are given as width, height and depth, in that order. Without a size all three are
  // undefined.
  const [width, height, depth] = size?.map((inches) => inches.toFixed(2)) ?? [];
  // A running time rules out a number of pages. 1493 minutes become 24:53, and the padding makes
  // 65 minutes 1:05 rather than 1:5. The details are spread last, those of the product after those
  // of the work, so either can replace a field above and the product has the final word.
  return {
    isbn13: ean,
    publisher,
    publisherUrl: nameSearch(publisher, 'Publisher'),
    releaseDate: shortDate(dayOf(product.released)),
    seriesTitle: work.series?.name,
    edition: product.edition,
    numberOfPages: minutes ? undefined : product.pages,
    width,
    height,
    depth,
    time: minutes ? `${Math.floor(minutes / 60)}:${String(minutes % 60).padStart(2, '0')}` : undefined,
    soldBy: 'Quillfield',
    parentFormat: product.parentFormat,
    language: 'English',
    ...work.details,
    ...product.details,
  };
}
