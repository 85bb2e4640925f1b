/*
 * Checks which link addresses gain the web store's address and which tags gain a style when a
 * description is formatted.
 */
import { config } from '#/core/config/config';
import { theme } from '#/ui/theme/theme';
import { formatHtmlText } from './formatHtmlText';

const site = config.api.atgGateway.webBaseUrl;
const hrefIn = (markup: string) => /href\s*=\s*"([^"]*)"/.exec(formatHtmlText(markup, theme))?.[1];

test.each([
  ['/w/emma?ean=1', `${site}/w/emma?ean=1`],
  ['b/fiction', `${site}/b/fiction`],
  ['https://news.example/b/x', 'https://news.example/b/x'],
  ['mailto:us@news.example', 'mailto:us@news.example'],
  ['www.news.example', 'www.news.example'],
])('a link to %s leads to %s', (address, target) => {
  // The line break after the tag name and the class before href show that neither keeps a link
  // from being completed.
  expect(hrefIn(`<p>See <a\nclass="x" href="${address}">this</a></p>`)).toBe(target);
});

// Closing tags keep their capitals, since only opening ones are replaced.
test('links and paragraphs are coloured, and no tag that only begins like them', () => {
  expect(formatHtmlText('<P>One</P><pre>Two</pre><A href="/b/x">Three</A>', theme)).toBe(
    `<p style="color: #21282d; font-size: 16px">One</P><pre>Two</pre><a style="text-decoration: none; color: #347d56" href="${site}/b/x">Three</A>`,
  );
});
