/*
 * Pins the wording for each shape of body, including a null first member, which typeof calls an
 * object.
 */
import { summarizeData } from './summarizeData';

test.each([
  [null, '(no data)'],
  ['', '(no data)'],
  ['abc', 'string of 3 chars'],
  [42, "is of type 'number'"],
  [{ a: 1, b: 2 }, 'keys a,b'],
  [[], 'empty array.'],
  [[{ x: 1 }, { x: 2 }], "array[2], first member's keys { x }"],
  [[null], "array[1], first member is of type 'object'"],
])('%j is summed up as %s', (data, summary) => {
  expect(summarizeData(data)).toBe(summary);
});
