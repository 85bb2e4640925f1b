/*
 * Checks the array and record helpers, above all what they count as equal and which objects they
 * hand back. Some compare by content and others must keep identity, so the tests look at both.
 */
import {
  comparePrimitiveArraysOrderInsensitive,
  getRandomValue,
  getUniqueArray,
  keepUnchanged,
  shuffleObject,
} from './arrays';

// Repetitions count: 1, 2, 2 and 1, 1, 2 have the same distinct values but differ. So do the
// number 3 and the text "3".
test.each([
  [[1, 2, 2], [2, 1, 2], true],
  [[1, 2, 2], [1, 1, 2], false],
  [[3], ['3'], false],
  [[], [], true],
  [[1], undefined, false],
])('%j and %j hold the same: %s', (left, right, areSame) => {
  expect(comparePrimitiveArraysOrderInsensitive(left, right)).toBe(areSame);
});

test('records are repetitions when they look alike, order of fields included', () => {
  const items = [
    { a: 1, b: 2 },
    { b: 2, a: 1 },
    { a: 1, b: 2 },
  ];
  // The second has its fields in another order and stays. The third repeats the first and goes.
  expect(getUniqueArray(items)).toEqual(items.slice(0, 2));
});

/**
 * A function, so that each call makes a new object and only keepUnchanged can bring back a former
 * one.
 */
const emma = () => ({ id: 'emma', price: 5, store: { name: 'Union Square' } as { name?: string } });
const hound = () => ({ id: 'hound', price: 7, store: {} });

test.each([
  ['nothing has changed', [emma(), hound()], [true, true], true],
  ['the order has', [hound(), emma()], [true, true], false],
  ['one has gone', [hound()], [true], false],
  [
    'something deep within one has changed',
    [{ ...emma(), store: { name: 'Oak Brook' } }, hound()],
    [false, true],
    false,
  ],
  ['one has lost a field', [{ ...emma(), store: {} }, hound()], [false, true], false],
])('items stay the same records when %s', (_, latest, areKept, isListKept) => {
  const former = [emma(), hound()];
  const items = keepUnchanged(former, latest);
  expect(items).toEqual(latest);
  // Looks for the very same object, not an equal one.
  expect(items.map((item) => former.includes(item))).toEqual(areKept);
  expect(items === former).toBe(isListKept);
});

test('shuffling loses nothing and leaves the original as it was', () => {
  const record = Object.fromEntries(Array.from({ length: 50 }, (_, index) => [`k${index}`, index]));
  const keys = Object.keys(record);
  const shuffled = shuffleObject(record);
  expect(shuffled).toEqual(record);
  // With 50 keys, a shuffle that happens to keep the order is practically impossible.
  expect(Object.keys(shuffled)).not.toEqual(keys);
  expect(Object.keys(record)).toEqual(keys);
  expect(getRandomValue([], true)).toBeUndefined();
});
