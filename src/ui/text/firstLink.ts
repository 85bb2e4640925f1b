import { decodeCharacterReferences } from '#/core/text/characterReferences';
import { htmlToText } from '#/core/validation/htmlToText';

// The texts come from servers: an address must not run as a script or steer another app.
const SAFE_ADDRESS = /^(https?|mailto|tel|sms):/i;

type LinkedText = { before: string; link?: { text: string; address: string }; after: string };

/** The plain text of a piece of markup, cut around its first link. Without a sound link all of it stands before. */
export function splitAtFirstLink(markup: string): LinkedText {
  const text = htmlToText(markup);
  const [, rawAddress = '', rawLinkText = ''] = /<a href="([^"]*)"[^>]*>([^<]*)/.exec(markup) ?? [];
  const address = decodeCharacterReferences(rawAddress).trim();
  const linkText = htmlToText(rawLinkText);
  const start = text.indexOf(linkText);

  if (!SAFE_ADDRESS.test(address) || !linkText || start < 0) return { before: text, after: '' };
  return {
    before: text.slice(0, start),
    link: { text: linkText, address },
    after: text.slice(start + linkText.length),
  };
}
