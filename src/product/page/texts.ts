import type { BookModel } from '#/catalog/bookModel';
import { htmlToText } from '#/core/validation/htmlToText';
import type { SweepstakesEntry } from '#/product/api/sweepstakes';

const TIMED_OFFER = 'LIMITED TIME OFFER:';

/** What the product earns its buyer, as markup: for some members more stamps, otherwise what the shop says of it. */
export function benefitsText(stampMessages: Record<string, string>, membershipType?: string, product?: BookModel) {
  const stampMessage = membershipType === undefined ? undefined : stampMessages[membershipType];
  if (stampMessage !== undefined) {
    const [offer, terms] = stampMessage.split(':');
    return stampMessage.includes(TIMED_OFFER) ? `${offer}:<br>${terms}` : stampMessage;
  }
  return [product?.rewardMessage1, product?.rewardMessage1 && product.rewardMessage2].filter(Boolean).join(' ');
}

/** The page draws the notes' own heading as a picture. */
export function booksellerNotes(markup?: string | null) {
  if (!markup) return undefined;
  const [first = '', ...rest] = htmlToText(markup).split('\n');
  const notes = first.toLowerCase().includes('notes from your bookseller') ? rest : [first, ...rest];
  return notes.join('\n').trim();
}

/** From the first moment of the first day to the first moment of the last. */
export function isRunning({ startDate, endDate }: SweepstakesEntry, now = Date.now()) {
  return midnightOf(startDate) <= now && now <= midnightOf(endDate);
}

/** "MM/DD/YYYY", where the phone is. */
function midnightOf(date = '') {
  const [month = Number.NaN, day, year = Number.NaN] = date.split('/').map(Number);
  return new Date(year, month - 1, day).getTime();
}
