import { decode } from 'html-entities';

/** Turns "&eacute;", "&#233;" and their like into letters. The decoder with its large table loads when first needed. */
export const decodeCharacterReferences = (text: string) => (text.includes('&') ? decode(text) : text);
