/*
 * Checks how records of a reply are read when fields are missing, of another type or no list at
 * all.
 */
import { asNumber, having, needed, readList, shapedLike } from './records';

type Store = { id?: string; name?: string };

test.each([
  ['a record that can’t be read', [{ id: '1', name: 'A' }, null, { id: '2' }, { id: '3', name: 'C' }], ['A', 'C']],
  ['a record that isn’t wanted', [{ id: '1', name: 'A' }, { name: 'B' }], ['A']],
  ['what is no list', { id: '1', name: 'A' }, []],
  ['a missing list', undefined, []],
])('a list is read without %s', (_, list, names) => {
  // Two ways to be left out: a record without an id gives undefined, while one with an id but no
  // name makes needed raise, which readList catches so that "C" is still read.
  const nameOf = ({ id, name }: Store) => (id ? needed(name) : undefined);
  expect(readList(list as Store[], nameOf)).toEqual(names);
});

test('records are kept that have a field, be it empty', () => {
  expect(having([{ name: '' }, {}, { name: 'A' }], 'name')).toEqual([{ name: '' }, { name: 'A' }]);
  expect(having(undefined, 'name')).toBeUndefined();
});

test.each([
  [12.5, 12.5],
  ['12.50', 12.5],
  ['$1,299.00', 1299],
  ['', undefined],
  ['soon', undefined],
  [Number.NaN, undefined],
  [undefined, undefined],
])('%j as a number is %j', (value, number) => {
  expect(asNumber(value)).toBe(number);
});

// "many" is no number and cover is an object, so both keys are deleted; toStrictEqual would also
// notice a key left behind as undefined. The example doesn't name more, so it's copied unchanged.
test('a record takes the types of an example, and loses what doesn’t fit', () => {
  const record = {
    title: 1984,
    price: '9.99',
    pages: 'many',
    isNew: 'true',
    cover: { url: '/a.jpg' },
    more: 'as it was',
  };
  expect(
    shapedLike<object>(record, { title: '', price: 0, pages: 0, isNew: false, cover: '' } as object),
  ).toStrictEqual({
    title: '1984',
    price: 9.99,
    isNew: true,
    more: 'as it was',
  });
});
