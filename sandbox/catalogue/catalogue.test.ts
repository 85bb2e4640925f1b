/*
 * Holds the sandbox's catalogue against what the app can read. The first two tests go through
 * every product, and the second feeds the sandbox's records to the app's own normalizers, so a
 * change on either side can break it. The rest pin down single products by their numbers, each
 * standing for a special case that people try out by hand.
 */
import { normalizeAtgBookDetailsToBookModel } from '#/catalog/bookModel';
import { normalizeBookAvailableFormatsResponseData } from '#/product/api/formats';
import { normalizeTabsInfoResponseData } from '#/product/api/tabInformation';
import { coverOf } from '../pictures/covers/coverOf';
import { reviewsOf } from '../reviews/reviews';
import { stockOf } from '../stores/stock';
import { storeById } from '../stores/stores';
import type { Product } from './product';
import { editionsOf, products } from './products';
import { formatsAndEditionsOf } from './records/formatsAndEditions';
import { productRecord } from './records/productRecord';
import { tabsOf } from './records/tabs';

const everything = Object.values(products);

/**
 * The cast hides that an unknown number gives undefined.
 */
const productWith = (ean: string) => products[ean] as Product;

/**
 * Digits count once and three times in turn, and the sum must end in 0. For 9780000120403 that is
 * 26 + 3 × 8 = 50.
 */
const hasGoodCheckDigit = (ean: string) =>
  [...ean].reduce((sum, digit, index) => sum + Number(digit) * (index % 2 ? 3 : 1), 0) % 10 === 0;

test('every article has a number of its own that a scanner accepts', () => {
  // Comparing the offenders with an empty list makes a failure show which articles are wrong.
  expect(everything.filter(({ ean }) => !/^\d{13}$/.test(ean) || !hasGoodCheckDigit(ean))).toEqual([]);
  // Compares the objects themselves: if two editions shared a number, only one of them could be
  // found under it, and the other would turn up here.
  expect(everything.flatMap(editionsOf).filter((edition) => products[edition.ean] !== edition)).toEqual([]);
});

test('the app can show every article, with its picture, its texts and its formats', () => {
  for (const product of everything.filter(({ copyOf }) => !copyOf)) {
    const book = normalizeAtgBookDetailsToBookModel(productRecord(product));
    expect(book).toMatchObject({ ean: product.ean, name: product.work.title, workId: product.work.id });
    // A missing measure doesn't throw when it is put into a text, but leaves one of these words in
    // the drawing.
    expect(coverOf(product, 1).shapes).not.toMatch(/NaN|undefined/);

    const tabs = normalizeTabsInfoResponseData({ response: { productTabDetails: tabsOf(product) } }, product.skuType);
    expect(tabs.productDetails).toMatchObject({
      isbn: product.ean,
      publicationDate: expect.stringMatching(/^[\d/]{10}$/),
    });

    const formats = normalizeBookAvailableFormatsResponseData({
      response: { formatAndEditions: formatsAndEditionsOf(product) },
    });
    // Needed for the next line, where two empty lists would count as equal.
    expect(formats.formats.length).toBeGreaterThan(0);
    // Each format must lead to the first of its own editions, in the same order.
    expect(formats.availableFormat.map(([first]) => first?.ean)).toEqual(formats.formats.map(({ ean }) => ean));
  }
});

describe('the products that the sandbox recommends for trying things out', () => {
  test('a book with everything', () => {
    const hound = productWith('9780000120403');
    const { formatDetails, sortedFormatPriorityOrder } = formatsAndEditionsOf(hound);
    expect(sortedFormatPriorityOrder).toEqual(['Paperback', 'eBook', 'Audiobook']);
    expect(formatDetails.Paperback).toHaveLength(6);
    expect(reviewsOf(hound.ean)).toHaveLength(45);
    expect(hound.work.subjects).toHaveLength(7);
    expect(hound.work).toMatchObject({ series: expect.anything(), booksellerNotes: expect.anything() });
    // The running time belongs to another article than the one above.
    expect(tabsOf(productWith('9780000120427')).productDetails).toMatchObject({ time: '10:32', edition: 'Unabridged' });
  });

  // The first column only names the test; the number at the end is the status that the record must
  // carry.
  test.each([
    ['Moonstone, sold out but in stores', '9780000120601', 1001],
    ['Ozma, to come', '9780000130303', 1002],
    ['Call of the Wild, ordered again', '9780000140807', 1003],
  ])('%s', (_, ean, availabilityStatus) => {
    expect(productRecord(productWith(ean))).toMatchObject({ availabilityStatus });
  });

  test('what is sold out in the warehouse can be picked up in a store', () => {
    const store = storeById('2671');
    // The same article has status 1001 above, so the stock of a store mustn't follow that of the
    // warehouse. If the store weren't found, undefined would fail the comparison.
    expect(store && stockOf(productWith('9780000120601'), store)).toEqual({ eligible: 1, available: 1 });
  });

  test('a seller’s new and used copies, and the shop’s own', () => {
    const sellers = productWith('9780000150400');
    const [pair, coming] = formatsAndEditionsOf(sellers).newUsedProducts;
    // The record and the list of formats name the seller's copies separately, and both must name
    // the same ones.
    expect(productRecord(sellers).outsourceEanDetails).toMatchObject({
      outsourceNewEan: pair?.new?.ean,
      outsourceUsedEan: pair?.used?.ean,
    });
    expect(coming?.new?.stockStatus).toBe('preorder');

    const own = productWith('9780000110503');
    expect(productRecord(own).outsourceEanDetails).toBeUndefined();
    const [ownPair] = formatsAndEditionsOf(own).newUsedProducts;
    // For the shop's own copies the new one is the article itself, and the used one is a product
    // with a number of its own.
    expect([ownPair?.new?.ean, products[ownPair?.used?.ean ?? '']?.isUsed]).toEqual([own.ean, true]);
  });

  test('an e-reader with its plans, the longer one first', () => {
    const { protectionPlansEAN = [], warrantyDetails = {} } = productRecord(productWith('2100000610105'));
    expect(protectionPlansEAN.map(({ repositoryId }) => products[repositoryId]?.skuType)).toEqual([
      'Warranty',
      'Warranty',
    ]);
    // The order matters: term 3 comes before term 2.
    expect(warrantyDetails.plans?.map(({ planTerm }) => planTerm)).toEqual([3, 2]);
  });

  test('a record whose second disc is told first, and who played', () => {
    const { tracks, contributors } = tabsOf(productWith('2100000210206'));
    // Four tracks of disc 2 come before the first of disc 1. The order is wanted as it is, so
    // sorting the tracks in tabsOf would break this.
    expect(tracks?.map(({ discNumber }) => discNumber).slice(0, 5)).toEqual([2, 2, 2, 2, 1]);
    expect(contributors.contributorJobType).toMatchObject({
      Performance: expect.anything(),
      Production: expect.anything(),
    });
  });

  test('subscriptions, on paper and on the e-reader', () => {
    const paper = formatsAndEditionsOf(productWith('9770000710100'));
    expect(paper.sortedFormatPriorityOrder[0]).toBe('Print Magazine Subscription');
    expect(paper.magazineSubscriptions).toEqual({ Yearly: '9770000710100' });
    expect(paper.formatDetails['Print Magazine Subscription']?.[0]).toMatchObject({ pricePerIssue: 6.5 });
    expect(productWith('9770000710209')).toMatchObject({ skuType: 'eMagazine', parentFormat: 'PAGELYN Magazine' });
  });

  test('a book that brings a gift', () => {
    const { gwp } = productRecord(productWith('9780000150301'));
    // The gift is a product too, and its own record carries the address. The pattern minds
    // capitals: "http:" in small letters would fail.
    expect(productRecord(productWith(gwp?.giftEan ?? '')).gwp?.cqUrl).toMatch(/^HTTP:/);
  });
});
