import { isUnanswered } from '#/cart/adding/sendToCart';
import type { BookModel } from '#/catalog/bookModel';
import { atgBopisApiRequest } from '#/core/gateway/atgApiRequest';
import type { ContactDetails } from './contactDetails';

type Reservation = {
  product: Pick<BookModel, 'ean' | 'name' | 'salePrice' | 'listPrice'>;
  storeId: string;
  contact: ContactDetails;
};

export const NO_LONGER_AVAILABLE = 'Sorry, this item is no longer available at this store.';
const FAILED = 'Sorry! Something went wrong. Please try reserving this item again';
const LOST =
  "The connection was lost, so we can't tell whether this item is reserved. Please call the store before you try again.";

/** Has a store put a product aside, to be paid there. Gives what to tell the customer when that fails. */
export async function reserve({ product, storeId, contact }: Reservation): Promise<string | undefined> {
  const { firstName, lastName, emailAddress, wantsTextAlert, phoneNumber } = contact;
  // An error means that there is no session, and nothing was sent.
  const reply = await atgBopisApiRequest<{ errorMessage?: string }>({
    method: 'POST',
    endpoint: '/ropis/reserve',
    data: {
      firstRealFieldName: firstName,
      lastName,
      email: emailAddress,
      ...(wantsTextAlert && { phone: phoneNumber }),
      quantity: 1,
      storeId: Number(storeId),
      ean: product.ean,
      title: product.name,
      // The sale price is 0 while there is no sale.
      price: String(product.salePrice || product.listPrice || ''),
      sms: wantsTextAlert,
      clientId: null,
    },
  }).catch(() => null);
  if (reply?.ok) return undefined;
  if (reply && isUnanswered(reply)) return LOST;
  return reply?.data?.errorMessage === NO_LONGER_AVAILABLE ? NO_LONGER_AVAILABLE : FAILED;
}
