/*
 * Checks textBlocks from markup to finished blocks, with the real parser, link filter and style
 * reader behind it. The first table looks at texts and markers only, the second at link addresses,
 * and the rest at the styles that blocks and runs end up with.
 */
import { textBlocks } from './textBlocks';

/**
 * Joins each block to one string, marker first, so that an entry of a numbered list reads "1.A".
 */
const lines = (markup: string) =>
  textBlocks(markup).map(({ marker, runs }) => [marker, ...runs.map(({ text }) => text)].join(''));

test.each([
  ['paragraphs, with or without ends', '<p>One\n  two</p><p>Three<p>Four', ['One two', 'Three', 'Four']],
  ['line breaks and character references', 'Tea<br/>&amp; cake&nbsp;&hellip;<br>', ['Tea\n& cake\u00a0…']],
  ['text beside blocks', 'Before <div>in</div> after', ['Before ', 'in', 'after']],
  ['lists with their markers', '<ol><li><p>A</p></li><li>B</li></ol><ul><li>C</ul>', ['1.A', '2.B', '•C']],
  ['one blank between pieces', 'a <b> b</b> <i>c</i>', ['a b c']],
  ['no blocks without text', '<p>&nbsp;</p><p><br></p><div><p></p></div>', []],
  ['nothing of code and comments', '<style>p{}</style>Hi<script>if (a<b) run("</p>")</script><!-- x > y -->', ['Hi']],
  ['what only looks like a tag', '1 < 2 > 0 </b>', ['1 < 2 > 0 ']],
])('shows %s', (_, markup, shown) => {
  expect(lines(markup)).toEqual(shown);
});

// An address is judged after its character references are decoded and line breaks removed, so the
// split script address is refused like the plain one.
test.each([
  ['https://s.example/h?a=1&amp;b=2', 'https://s.example/h?a=1&b=2'],
  ['/b/fiction', '/b/fiction'],
  ['tel:5550100', 'tel:5550100'],
  ['javascript:alert(1)', undefined],
  ['&#106;ava\nscript:alert(1)', undefined],
  ['//evil.example', undefined],
  ['otherapp://pay?to=me', undefined],
])('a link to %j leads to %j', (href, address) => {
  // A refused link keeps its text but gets neither address nor link colour. toEqual lets an
  // undefined address pass for a missing one.
  const [run] = textBlocks(`<a href="${href}">Go</a>`)[0]?.runs ?? [];
  expect(run).toEqual({ text: 'Go', address, style: address ? { color: '#347d56' } : {} });
});

// 48 exceeds the size of the theme's largest heading and is cut down to it; 20 stays as it is.
test.each([
  ['20px', 20],
  ['48px', 28],
])('a text that a server wants %s high is %d high', (size, fontSize) => {
  expect(textBlocks(`<p style="font-size: ${size}">x</p>`)[0]?.style).toMatchObject({ fontSize });
});

// The line height is 20 * 1.45 = 29. Position has no reader in inlineStyle and drops out, while
// the weight comes from b and the underline from u.
test("styles add up, a server's own ones only as far as a text has them", () => {
  const markup = '<p style="color: #abc; position: fixed; font-size: 20px"><b><u>x</u></b></p>';
  expect(textBlocks(markup)[0]?.runs[0]?.style).toEqual({
    color: '#abc',
    fontSize: 20,
    lineHeight: 29,
    fontFamily: 'Lato-Bold',
    textDecorationLine: 'underline',
  });
});
