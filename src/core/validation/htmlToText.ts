import { decodeCharacterReferences } from '#/core/text/characterReferences';

/** The plain text of a piece of markup, such as servers put into their messages. */
export const htmlToText = (markup?: string | null) =>
  decodeCharacterReferences(markup ?? '')
    .replace(/<p>/gi, '\n\n')
    .replace(/<\/?br>/gi, '\n')
    .replace(/<[^>]+>/g, '')
    .trim();
