/*
 * Checks the facts shown about a product: detail rows, ages, search keys, running times, discs,
 * credits and the facts of a used copy. Rows are turned into objects keyed by label, so cases can
 * ask for a label without caring about its position. A shared minimal record supplies the values,
 * and each case overrides what it is about.
 */
import type { BookModel } from '#/catalog/bookModel';
import type { BookData, FormatEdition, ProductTabDetails } from '#/product/records';
import { contributorsHelper, isAuthorOf } from './credits';
import { getRangeAge, productDetailsHelper } from './detailRows';
import { discsOf } from './discs';
import { convertTimeToText } from './runningTime';
import { searchKeyIn } from './searchKey';
import { getUsedProductDetails } from './usedProductDetails';

/**
 * Series and ages are missing on purpose, so the rows for unknown facts can be tested.
 */
const details: ProductTabDetails = { isbn: '978', publisher: 'Lantern', productDimensions: null, pages: 256 };
/**
 * The first format is always empty, so each rank lookup also has to get past a format without
 * editions.
 */
const record = (bookTabs: Partial<BookData['bookTabs']> = {}, editions: FormatEdition[] = []): BookData => ({
  ean: 'a',
  description: { booksellerContent: null, shipRestrictionMsg: 'Ships alone' },
  bookTabs: { productDetails: details, tracks: null, contributors: null, tableOfContents: null, ...bookTabs },
  formatDetails: [[], editions],
});
/**
 * A null result becomes an empty object, which is why the null case is asserted separately on
 * `productDetailsHelper`. Two rows with the same label would collapse into the last one.
 */
const rowsOf = (skuType: string, data = record()) =>
  Object.fromEntries(productDetailsHelper(data, { skuType })?.map((row) => [row.fieldName, row.content]) ?? []);

describe('the facts of a product', () => {
  // The record is the same throughout; the sku type alone changes the labels, so "978" is an
  // ISBN-13 for a book, a UPC for a film and a QF ID for a magazine.
  test.each([
    ['book', { 'ISBN-13': '978', Publisher: 'Lantern', PublisherURL: '' }],
    ['eBook', { 'ISBN-13': '978', 'Age Range': '' }],
    ['digitalAudiobook', { 'ISBN-13': '978', Pages: 256 }],
    ['music', { UPC: '978', Label: 'Lantern' }],
    ['movie', { UPC: '978', Source: 'Lantern' }],
    ['otherNonDigital', { UPC: '978', Manufacturer: 'Lantern' }],
    ['eMagazine', { Publisher: 'Lantern', Description: 'Ships alone' }],
    ['magazine', { 'QF ID': '978', Description: 'Ships alone' }],
  ])('carry the names that customers of a %s know', (skuType, expected) => {
    expect(rowsOf(skuType)).toMatchObject(expected);
  });

  test('leave out what the shop does not know of a book', () => {
    // `not.toHaveProperty` matters here: a row with empty content would still fail, and an eBook
    // does keep such rows.
    expect(rowsOf('book')).not.toHaveProperty('Series');
    expect(rowsOf('book')).not.toHaveProperty('Age Range');
    expect(rowsOf('')).toEqual({});
    expect(productDetailsHelper(record({ productDetails: null }), { skuType: 'book' })).toBeNull();
  });

  test('include the rank of the first edition of its format', () => {
    const edition = { ean: 'a', format: 'Paperback', salesRank: '12345' };
    expect(rowsOf('book', record({}, [edition]))).toMatchObject({ 'Sales rank': '12,345' });
    // With edition "b" in front, "a" is no longer first in its format. Its rank 12345 is not used,
    // and the expected text is what `rankParser` makes of "NO FORMAT FOUND".
    expect(rowsOf('book', record({}, [{ ...edition, ean: 'b' }, edition]))).toMatchObject({ 'Sales rank': '7,777' });
  });
});

test.each([
  ['3 Years', '7 Years', '3 - 7 Years'],
  ['1 Year', '1 Year', '1 - 1 Year'],
  ['2 Years', undefined, '2 Years'],
  [undefined, '7 Years', ''],
])('ages from %s to %s', (ageFrom, ageTo, expected) => {
  // `ageRange` is given the lower bound, so a missing upper bound returns "2 Years" unchanged,
  // while a missing lower bound leaves nothing to fall back on.
  expect(getRangeAge({ ageFrom, ageTo, ageRange: ageFrom, productDimensions: null })).toBe(expected);
});

// The key is expected to be the query part of the address. The third address holds a broken
// percent sequence, "%E0%A4%A", which can't be decoded and must give an empty key rather than
// throw.
test.each([
  ['/s/%22Baker+%26+Lane%22?Ntk=Publisher&Ns=Rank', 'Ntk=Publisher&Ns=Rank'],
  ['/b/contributor/baker/_/N-1', ''],
  ['/s/%22Baker%E0%A4%A%22?Ntk=P', ''],
  [undefined, ''],
])('the search key in %s', (address, expected) => {
  expect(searchKeyIn(address)).toBe(expected);
});

// Zero hours are left out, but zero minutes are kept and take the singular.
test.each([
  ['10:32', '10 hours, 32 minutes'],
  ['1:01', '1 hour, 1 minute'],
  ['2:00', '2 hours, 0 minute'],
  ['0:45', '45 minutes'],
  [undefined, ''],
])('a running time of %s', (time, expected) => {
  expect(convertTimeToText(time)).toBe(expected);
});

test('discs stand in the order of their numbers, those without one last', () => {
  // Titles are the starting positions, so the result shows where each track went: disc 1 holds
  // track 3, disc 2 holds 0 and 1 in their old order, and the track without a number follows.
  const tracks = [2, 2, undefined, 1].map((discNumber, position) => ({ trackTitle: `${position}`, discNumber }));
  expect(discsOf(tracks).map((disc) => disc.map(({ trackTitle }) => trackTitle))).toEqual([['3'], ['0', '1'], ['2']]);
});

test('only films and records have credits of their own', () => {
  // There is no `production` here. A film keeps its "Director" section without data, whereas an
  // album drops "Technical Credits".
  const credits = { performance: [{ name: 'Buster' }] };
  const titles = (skuType?: string) => contributorsHelper(credits, skuType).map(({ title }) => title);
  expect(titles('movie')).toEqual(['Director', 'Cast']);
  expect(titles('music')).toEqual(['Performance Credits']);
  expect(titles('book')).toEqual([]);
});

test('the life of the author is told of nobody else', () => {
  // The author stands second and in capitals, so neither position nor letter case may decide while
  // a role names one.
  const contributors = [
    { name: 'Mara', role: 'Illustrator' },
    { name: 'Lewis', role: 'AUTHOR' },
  ];
  expect(isAuthorOf(contributors, 'Lewis')).toBe(true);
  expect(isAuthorOf(contributors, 'Mara')).toBe(false);
  // Without an author role the first contributor counts as the author, and with no contributors
  // any name is accepted.
  expect(isAuthorOf([{ name: 'Mara' }], 'Mara')).toBe(true);
  expect(isAuthorOf([], 'Mara')).toBe(true);
});

describe('the facts of a copy', () => {
  const product = { parentFormat: 'Paperback', publicationDate: '2021-03-05' } as BookModel;
  const factsOf = (change: Partial<BookModel>, copy = { isUsedBook: true, available: true }) =>
    Object.fromEntries(
      getUsedProductDetails({ ...product, ...change }, copy).map((row) => [row.fieldName, row.content]),
    );

  test('tell the condition of a used one that can be had', () => {
    const seller = { isOutSourceEan: true, outSourceEanDetails: { outsourceUsedCondition: 'Like new' } };
    // The shop's own used copy has a fixed condition; a seller's product brings its own wording.
    expect(factsOf({}).Condition).toBe('Used-Good');
    expect(factsOf(seller).Condition).toBe('Like new');
    expect(factsOf({}, { isUsedBook: true, available: false })).not.toHaveProperty('Condition');
    expect(factsOf({}, { isUsedBook: false, available: true })).not.toHaveProperty('Condition');
  });

  test('write the day before the month, and no date that cannot be read', () => {
    // Day 5 and month 3 are both valid as either, so a swapped order would show up as 03/05/2021.
    expect(factsOf({})['Pub Date']).toBe('05/03/2021');
    expect(factsOf({ publicationDate: 'soon' })['Pub Date']).toBeUndefined();
  });
});
