import { decodeCharacterReferences } from '#/core/text/characterReferences';
import { htmlToText } from '#/core/validation/htmlToText';

/** What editors have called something. The stores' services escape it for a page, some of it twice. */
export const plainText = (text?: string | null) => htmlToText(decodeCharacterReferences(text ?? ''));

/** A store that nobody has given a name is still a store. */
export const storeName = (name?: string | null) => plainText(name) || 'Q&F Store';
