import { useAddressBook } from '#/addresses/addressBook';
import { useCountries } from '#/addresses/countries';
import { customerId } from '#/customer/customer';
import { useSavedCards } from '#/payment/savedCards';

/** Has at hand what checkout shows besides the order: the customer's addresses and cards, or what a guest's forms offer. */
export function prepareCheckout() {
  if (customerId()) {
    const { addresses, load: loadAddresses } = useAddressBook.getState();
    const { cards, load: loadCards } = useSavedCards.getState();
    if (!addresses.data) loadAddresses('nobody');
    if (!cards.data) loadCards('nobody');
  } else {
    const { loadCountries, loadStates } = useCountries.getState();
    loadStates('US', 'nobody');
    loadCountries('nobody');
  }
}
