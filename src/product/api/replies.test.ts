/*
 * Checks how raw gateway and content replies become the models that product pages use, by calling
 * the normalizers directly with small literal replies. The helpers named `read` put the part under
 * test into the envelope that the normalizer unwraps. The cases mainly fix order, gaps and
 * matching rules.
 */
import { normalizeBrowseDetailsToModelArray } from './browseDetails';
import { normalizeBookAvailableFormatsResponseData } from './formats';
import { handleResponse } from './sweepstakes';
import { normalizeBookDescriptionResponseData, normalizeTabsInfoResponseData, noTabs } from './tabInformation';

describe('formats', () => {
  const read = (formatAndEditions: object) =>
    normalizeBookAvailableFormatsResponseData({ response: { formatAndEditions } });

  test("come in the shop's order, with its names and subscriptions, and leave the reply as it was", () => {
    // Module code runs in strict mode, so a write to a frozen object throws and fails the test;
    // that is how leaving the reply alone is checked.
    const reply = Object.freeze({
      sortedFormatPriorityOrder: ['b', 'a'],
      availableFormats: Object.freeze({
        a: Object.freeze({ ean: '1', format: 'Gift Card' }),
        b: Object.freeze({ ean: '2', format: 'Paperback' }),
      }),
      formatDetails: { a: [Object.freeze({ ean: '1', format: 'Gift Card' })], b: [] },
      magazineSubscriptions: { Monthly: '1', Yearly: '1' },
      newUsedProducts: [{ used: { ean: '4' }, new: Object.freeze({ ean: '3' }) }, {}],
    });
    // `b` leads since the priority order says so. The name 'Mail Gift Card' appears in `formats`,
    // while `availableFormat` keeps 'Gift Card'. EAN 1 belongs to both subscriptions and gets the
    // first, Monthly. The new copy precedes the used one although the reply lists `used` first.
    expect(read(reply)).toEqual({
      formats: [
        { ean: '2', format: 'Paperback' },
        { ean: '1', format: 'Mail Gift Card' },
      ],
      availableFormat: [[], [{ ean: '1', format: 'Gift Card', subscriptionType: 'Monthly' }]],
      newUsedProducts: [
        { ean: '3', format: 'BUY NEW', available: true },
        { ean: '4', format: 'BUY USED', available: true },
      ],
    });
  });

  test('what a reply lacks is empty', () => {
    expect(read({ sortedFormatPriorityOrder: ['a'] })).toEqual({
      formats: [],
      availableFormat: [[]],
      newUsedProducts: [],
    });
  });
});

describe('tabs', () => {
  const read = (productTabDetails: object, skuType = 'book') =>
    normalizeTabsInfoResponseData({ response: { productTabDetails } }, skuType);
  const crew = [
    { name: 'A', role: 'Director' },
    { name: 'B', role: 'Producer' },
  ];
  // `Performance` is present but empty, which gives an empty list; were it absent, the credits
  // would be null.
  const credits = { contributorJobType: { Performance: [], Production: crew } };

  test.each([
    ['music', crew],
    ['movie', [crew[0]]],
  ])('the people behind %s', (skuType, production) => {
    const { contributors } = read({ productDetails: {}, contributors: credits }, skuType);
    expect(contributors).toEqual({ production, performance: [] });
  });

  // Width and height are required and depth isn't: without depth its place stays blank, without
  // height there is no size.
  test.each([
    [{ width: '5.5', height: '8.25', depth: '0.9' }, '5.5(w) x 8.25(h) x 0.9(d)'],
    [{ width: '5.5', height: '8.25' }, '5.5(w) x 8.25(h) x (d)'],
    [{ width: '5.5' }, null],
  ])('the size of %j', (productDetails, productDimensions) => {
    expect(read({ productDetails, contributors: {} }).productDetails?.productDimensions).toBe(productDimensions);
  });

  test('a reply without contributors or without anything has no tabs', () => {
    // The table of contents is dropped too, since the missing contributors decide for the whole
    // reply.
    expect(read({ productDetails: {}, TOC: '<p>1</p>' })).toEqual(noTabs);
    expect(normalizeTabsInfoResponseData(null, 'book')).toEqual(noTabs);
    expect(normalizeBookDescriptionResponseData(null)).toEqual({
      overview: '',
      booksellerContent: '',
      editorialReviews: '',
    });
  });
});

test("an author's books, by the kind of their block", () => {
  const block = (type: string, ...ids: string[]) => ({
    type,
    records: ids.map((commonId) => ({ attributes: { commonId } })),
  });
  // Spotlights feed the bestsellers and result lists the rest, in reply order and with duplicates
  // kept; the Banner and the block without records add nothing.
  const { bestsellersEans, allEans } = normalizeBrowseDetailsToModelArray({
    primaryMainContent: [
      block('RecordSpotlight', '1'),
      block('ResultsList', '2', '2'),
      { type: 'ResultsList' },
      block('Banner', '4'),
      block('RecordSpotlight', '3'),
    ],
  });
  expect({ bestsellersEans, allEans }).toEqual({ bestsellersEans: ['1', '3'], allEans: ['2', '2'] });
});

test('a sweepstakes belongs to the works that it names, whole', () => {
  // Looking for 12 must not find 3124, which merely contains it. `jcr:type` is a plain text among
  // the entries, and `none` names no work.
  const entries = {
    'jcr:type': 'par',
    other: { workid: '3124', title: 'other' },
    text: { workid: '7, 12', title: 'text', fileReference: '/a.jpg' },
    list: { workid: ['12'], title: 'list' },
    none: { title: 'none' },
  };
  const data = { 'content-node': { 'sweepstakes-par': entries } };
  const found = handleResponse({ ok: true, status: 200, headers: {}, data }, null, '12');
  expect(found?.map(({ title }) => title)).toEqual(['text', 'list']);
  expect(found?.[0]?.fileReference).toMatch(/^http.+\/a\.jpg$/);
});
