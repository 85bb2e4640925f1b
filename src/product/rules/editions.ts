import type { FormatEdition } from '#/product/records';

const DIGITAL_FORMATS = new Set([
  'audiobook',
  'ebook',
  'digital magazine',
  'pagelyn magazine',
  'pagelyn newspaper',
  'digital newspaper',
  'egift card',
]);

/** The editions of one format all carry its name. */
export const formatNameOf = (editions: readonly FormatEdition[]) => editions[0]?.format ?? '';

/** Whether a format is nothing to hold in one's hands. The gateway writes the names in more than one way. */
export const isDigitalFormat = (format: string) => DIGITAL_FORMATS.has(format.toLowerCase());
