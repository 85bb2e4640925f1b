/*
 * Checks how templates are filled with values, plurals and elements, and how a text is found by
 * its key. What inject returns may be a list of fragments, so it is rendered and its visible text
 * compared.
 */
import { render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { getString, inject, interpolate, pluralize } from './strings';

test.each([
  [{ n: 3 }, 'Take 3!'],
  [{ n: 0 }, 'Take n!'],
  [{}, 'Take n!'],
  [undefined, 'Take %{n}!'],
])('interpolate with %j', (values, text) => {
  expect(interpolate('Take %{n}!', values)).toBe(text);
});

test.each([
  [1, 'book'],
  ['1', 'books'],
  [0, 'books'],
  [undefined, 'books'],
])('pluralize with %j', (count, word) => {
  expect(pluralize('#{n,book,books}', { '#n': count })).toBe(word);
});

const shown = (text: ReactNode) => {
  render(<Text testID="text">{text}</Text>);
  return screen.getByTestId('text');
};

test('inject puts an element into its place', () => {
  expect(shown(inject('Tap :icon: to add', { ':icon': <Text>+</Text> }))).toHaveTextContent('Tap + to add');
});

// Two colons make three pieces, and an empty middle piece becomes one colon. One colon or three
// make an even count, and the template comes back untouched.
test.each([
  ['Tap :icon:', 'Tap :icon:'],
  ['Note:: this', 'Note: this'],
  ['at 5:30', 'at 5:30'],
  ['a:b:c:d', 'a:b:c:d'],
])('inject without values leaves %j as %j', (template, text) => {
  expect(shown(inject(template, {}))).toHaveTextContent(text);
});

test('a key that the table lacks gives nothing', () => {
  expect(getString('welcome.title')).toBe('Quillfield');
  expect(getString('nowhere', { n: 1 })).toBeUndefined();
});
