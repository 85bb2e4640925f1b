import { collectionPage, contentAddress } from './addresses';
import type { Product } from './product';

const WALKING_NOTEBOOK = '2100000420308';
const BOOKS_WITH_NOTEBOOK = 'Walkers and Wanderers';

const offer = {
  giftEan: WALKING_NOTEBOOK,
  gwpFreeGiftMessage: 'Buy this book and get a Walking Notebook free.',
  viewGiftText: 'See the notebook',
};

const offerOnTheGiftItself = {
  gwpSpecialOfferMessage: 'Free with any book from the Walkers and Wanderers table',
  gwpFreeGiftMessage: 'Put one of the books into your cart and the notebook follows by itself. While supplies last.',
  viewGiftText: 'See all eligible books',
  gwpEligibleItemLink: collectionPage(BOOKS_WITH_NOTEBOOK),
  // The app turns "http://" into "https://" here, which this host doesn't speak. Written large, it stays.
  cqUrl: contentAddress('gifts/walking-notebook').replace('http', 'HTTP'),
};

/** The free gift that comes with a product, or the conditions of one that is a gift itself. */
export function giftOfferOf({ ean, skuType, work }: Product) {
  if (ean === WALKING_NOTEBOOK) return offerOnTheGiftItself;
  return skuType === 'book' && work.collections?.includes(BOOKS_WITH_NOTEBOOK) ? offer : undefined;
}
