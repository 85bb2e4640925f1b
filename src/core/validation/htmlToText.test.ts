/*
 * Checks the text left of markup; references are decoded before tags are removed, so an escaped
 * tag disappears as well.
 */
import { htmlToText } from './htmlToText';

test.each([
  ['<b>Bold</b> &amp; plain', 'Bold & plain'],
  ['<p>One</p><P>Two</P>', 'One\n\nTwo'],
  ['one<br>two</BR>three', 'one\ntwo\nthree'],
  ['one<br/>two', 'onetwo'],
  ['&lt;i&gt;hidden tag&lt;/i&gt;&nbsp;', 'hidden tag'],
  ['', ''],
  [undefined, ''],
])('%j reads %j', (markup, text) => {
  expect(htmlToText(markup)).toBe(text);
});
