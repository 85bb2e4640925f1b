/*
 * Checks how product records from the gateway become book models, along with the helpers around
 * them: availability, list keys, product addresses and the text of a heading in markup. Most tests
 * are tables of an input and its result, and many rows hold an edge case such as a missing field,
 * an unknown code or broken markup.
 */
import { makeProductURLShort } from './addresses';
import { getAvailabilityStatusForBrowse } from './availability';
import {
  keyFromBookArray,
  normalizeAtgBookDetailsToBookModel,
  normalizeAtgBookDetailsToBookModelArray,
  normalizeAtgBookDetailsToBookModelObject,
} from './bookModel';
import { getElementContent } from './markup';
import type { ProductRecord } from './productRecord';

/**
 * Fills in a number, so that a test names just the fields it is about.
 */
const bookOf = (record: Partial<ProductRecord>) =>
  normalizeAtgBookDetailsToBookModel({ eanChar: '9780000000001', ...record });

// Texts become empty and lists stay present, so that code which uses the model needn't check for
// them.
test('a record without any fields is a product that cannot be had', () => {
  expect(bookOf({})).toMatchObject({
    ean: '9780000000001',
    name: '',
    skuType: '',
    availabilityStatus: 'outOfStock',
    isOutSourceEan: false,
    authors: { directors: [], cast: [], contributors: [], narrators: [] },
  });
});

test.each([
  ['with its article', { displayNamePrefix: 'The', displayName: 'Moor' }, 'The Moor'],
  ['without one', { displayNamePrefix: '', displayName: 'Moor' }, 'Moor'],
])('a title stands %s', (_, record, name) => {
  expect(bookOf(record).name).toBe(name);
});

/**
 * Names people by their position, P0, P1 and so on, so that the result shows who was kept.
 */
const credits = (...roles: (string | undefined)[]) => roles.map((role, index) => ({ name: `P${index}`, role }));

// For a movie "CAST" and "cast" count alike, while the writer and the person without a role are in
// no list. The audiobook keeps "Author" but not "author". A book keeps everybody, even without a
// role.
test.each([
  ['movie', credits('Director', 'CAST', 'cast', 'Writer', undefined), { directors: ['P0'], cast: ['P1', 'P2'] }],
  ['digitalAudiobook', credits('Author', 'author', 'Narrated by'), { contributors: ['P0'], narrators: ['P2'] }],
  ['book', credits('Author', 'Illustrator', undefined), { contributors: ['P0', 'P1', 'P2'] }],
])('people are sorted by what they did for a %s', (skuType, contributors, expected) => {
  const { authors } = bookOf({ skuType, contributors });
  // Reduces each list to names. The expectation fills in the empty lists, so a person who turns up
  // in a wrong one fails the test.
  const names = Object.entries(authors).map(([list, people]) => [list, people.map(({ name }) => name)]);
  expect(Object.fromEntries(names)).toEqual({ directors: [], cast: [], contributors: [], narrators: [], ...expected });
});

// The text "1000" would find an entry in the table of codes, because object keys are strings; it
// takes the check for a number to turn it away. 1004 is a number without an entry.
test.each([
  [1000, 'inStock'],
  [1002, 'preorder'],
  [1003, 'backorder'],
  [1004, 'outOfStock'],
  ['1000', 'outOfStock'],
])('availability %j means %s', (code, status) => {
  expect(bookOf({ availabilityStatus: code as number }).availabilityStatus).toBe(status);
});

// Only an explicit false means in stock, and it wins over the preorder flag. A missing flag isn't
// taken for false.
test.each([
  [false, true, 'inStock'],
  [true, true, 'preorder'],
  [undefined, true, 'preorder'],
  [undefined, undefined, 'outOfStock'],
])('a search result marked %s, %s is %s', (outOfStock, preOrder, status) => {
  expect(getAvailabilityStatusForBrowse(outOfStock, preOrder)).toBe(status);
});

// The list keeps order and repeats. By number the later record wins, so 1 is called "B". A single
// product outside a list counts as no list at all.
test('a reply gives its products as a list or by number, and none when it has no list', () => {
  const body = {
    response: { productDetails: [{ eanChar: '1' }, { eanChar: '2' }, { eanChar: '1', displayName: 'B' }] },
  };
  expect(normalizeAtgBookDetailsToBookModelArray(body).map(({ ean }) => ean)).toEqual(['1', '2', '1']);
  expect(normalizeAtgBookDetailsToBookModelObject(body)).toMatchObject({ 1: { name: 'B' }, 2: { name: '' } });
  const single = { response: { productDetails: { eanChar: '1' } as never } };
  expect([single, {}, null].map(normalizeAtgBookDetailsToBookModelArray)).toEqual([[], [], []]);
});

// "$&" has a meaning in a replacement string: it stands for the text that was matched, so this
// work id would come out as "<WORK_ID>7". Passing a function as the replacement keeps it as it is.
// Without a work id its place in the path stays empty.
test('products are named by number in keys and addresses', () => {
  expect(keyFromBookArray([{ ean: '1' }, '2'])).toBe('list,1,2');
  expect(makeProductURLShort({ ean: '1', workId: '$&7' })).toBe('/w/$&7?ean=1');
  expect(makeProductURLShort({ ean: '1' })).toBe('/w/?ean=1');
});

// A heading's own text comes first, then the text of the elements inside it. A later heading with
// text of its own even wins over an earlier one that has only nested text. Blank or unclosed
// headings give undefined, not an empty string.
test.each([
  ['its words', '<div><h1 class="x">Books &amp; more</h1></div>', 'Books & more'],
  ['its own words before those inside', '<h1>New <em>and</em></h1>', 'New'],
  ['the words inside', '<h1><span>Staff <b>picks</b></span></h1>', 'Staff picks'],
  ['the first plain one of several', '<h1><b>A</b></h1><h1>B</h1>', 'B'],
  ['nothing where there is none', '<h2>Books</h2>', undefined],
  ['nothing of an empty one', '<h1> </h1>', undefined],
  ['nothing of one without an end', '<h1>Books', undefined],
])('a heading gives %s', (_, markup, text) => {
  expect(getElementContent(markup, 'h1')).toBe(text);
});
