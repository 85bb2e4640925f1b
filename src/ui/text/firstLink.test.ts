/*
 * Runs splitAtFirstLink on small pieces of markup and compares the whole result. One row has a
 * sound link and gets three parts; in the others the link is missing, refused or never closed, and
 * all text must land in before.
 */
import { splitAtFirstLink } from './firstLink';

/**
 * The result expected when no link is taken. It has no link key at all, which toEqual treats like
 * an undefined one.
 */
const plain = (before: string) => ({ before, after: '' });

test.each([
  [
    'cuts the text around the link, character references decoded',
    'Read our <a href="https://s.example/h?a=1&amp;b=2" target="_blank">Terms &amp; Conditions</a>, please.',
    {
      before: 'Read our ',
      link: { text: 'Terms & Conditions', address: 'https://s.example/h?a=1&b=2' },
      after: ', please.',
    },
  ],
  ['shows text without a link whole', 'Out of stock &mdash; sorry', plain('Out of stock — sorry')],
  ['takes no empty address', 'See <a href="">here</a>', plain('See here')],
  ['takes no link without a text', 'See <a href="https://s.example"></a>', plain('See')],
  ['takes no address that runs as a script', '<a href="javascript:alert(1)">Win</a>', plain('Win')],
  ['takes no hidden script either', '<a href="&#106;avascript:alert(1)">Win</a>', plain('Win')],
  ['stands a tag that never ends', 'Call <a href="tel:1"', plain('Call <a href="tel:1"')],
])('%s', (_, markup, expected) => {
  expect(splitAtFirstLink(markup)).toEqual(expected);
});
