/*
 * Checks which kinds the catalog's predicates ascribe to a sku type or a parent format. The
 * predicates of one argument stand in two tables, one for either sort of input; a string is run
 * through a table, and the names of those that say yes are compared with the expected list. The
 * two that need both inputs are called directly at the end.
 */
import {
  isAnyGiftCardType,
  isAudioBook,
  isDigital,
  isDigitalNotAllowToBuy,
  isMagazineOrNewsPaper,
  isMagazineSubscription,
  isPagelynBook,
  isPagelynDevice,
} from './vocabulary';

const bySkuType = { isDigital, isDigitalNotAllowToBuy, isAudioBook, isAnyGiftCardType };
const byFormat = { isMagazineOrNewsPaper, isPagelynBook };
/**
 * The names come out in the order of the table's own keys, so an expected list has to follow it:
 * 'digitalAudiobook' gives isDigital, isDigitalNotAllowToBuy, isAudioBook.
 */
const holding = (rules: Record<string, (kind?: string) => boolean>, kind?: string) =>
  Object.keys(rules).filter((name) => rules[name]?.(kind));

test.each<[skuType: string | undefined, kinds: string[]]>([
  ['eBook', ['isDigital', 'isDigitalNotAllowToBuy']],
  ['digitalAudiobook', ['isDigital', 'isDigitalNotAllowToBuy', 'isAudioBook']],
  ['Audiobook', ['isDigital']],
  ['membership', ['isDigital']],
  ['eGiftCards', ['isDigital', 'isAnyGiftCardType']],
  ['eGift Card', []],
  ['Digital Magazine', []],
  ['ebook', []],
  ['', []],
  [undefined, []],
])('a product of the type "%s" counts as %j', (skuType, kinds) => {
  expect(holding(bySkuType, skuType)).toEqual(kinds);
});

test.each([
  ['PAGELYN Newspaper', ['isMagazineOrNewsPaper', 'isPagelynBook']],
  ['Digital Newspaper', ['isMagazineOrNewsPaper']],
  ['PAGELYN Book', ['isPagelynBook']],
  ['PAGELYN', []],
])('the format "%s" counts as %j', (format, kinds) => {
  expect(holding(byFormat, format)).toEqual(kinds);
});

test('the e-reader and a printed subscription are told by type and format together', () => {
  expect([isPagelynDevice('device', 'PAGELYN'), isPagelynDevice('device', 'PAGELYN Book')]).toEqual([true, false]);
  expect(isMagazineSubscription('magazine', 'Print Magazine Subscription')).toBe(true);
  expect(isMagazineSubscription('magazine', 'Digital Magazine')).toBe(false);
});
