import type { BookModel } from '#/catalog/bookModel';
import { change } from '#/core/change';
import { createTurns } from '#/core/createTurns';
import { atgBopisApiRequest } from '#/core/gateway/atgApiRequest';
import type { ContactDetails } from './contactDetails';

type Reservation = {
  product: Pick<BookModel, 'ean' | 'name' | 'salePrice' | 'listPrice'>;
  storeId: string;
  contact: ContactDetails;
};

export const NO_LONGER_AVAILABLE = 'Sorry, this item is no longer available at this store.';
const FAILED = 'Sorry! Something went wrong. Please try reserving this item again';
const UNKNOWN =
  "We got no answer, so we can't tell whether this item is reserved. Please call the store before you try again.";

/** What to tell the customer when it has failed. */
type Problem = string | undefined;

const inTurn = createTurns<Problem>();

/** Has a store put a product aside, to be paid there. Gives null when the same has been asked for once more. */
export const reserve = (reservation: Reservation) =>
  inTurn([reservation.product.ean, reservation.storeId, reservation.contact], () => putAside(reservation));

async function putAside({ product, storeId, contact }: Reservation): Promise<Problem> {
  const { firstName, lastName, emailAddress, wantsTextAlert, phoneNumber } = contact;
  const send = () =>
    atgBopisApiRequest<{ errorMessage?: string }>({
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
    });
  // The store can't be asked for what it has put aside.
  const outcome = await change(send);
  if (outcome.kind === 'done') return undefined;
  if (outcome.kind !== 'refused') return UNKNOWN;
  return outcome.data?.errorMessage === NO_LONGER_AVAILABLE ? NO_LONGER_AVAILABLE : FAILED;
}
