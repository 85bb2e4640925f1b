/*
 * Gathers the state of three holders into one flat object and fills gaps with empty values. It
 * reads through getState(), so a result is a snapshot of one moment and doesn't follow later
 * changes.
 */
import { useAddressBook } from './addressBook';
import { useCountries } from './countries';
import { useEnteredAddress } from './enteredAddress';

const noError = { name: '', message: '' };

/** What the address forms work with, under the names that the central store gives it. */
export function addressesInStore() {
  const { countries, states } = useCountries.getState();
  const { errors } = useAddressBook.getState();
  const { entered, check } = useEnteredAddress.getState();
  // An entered address without a check counts as being fetched; a check that holds an error ends
  // that too.
  return {
    countries: countries.data ?? {},
    states: states[entered?.country ?? 'US']?.data ?? [],
    enteredShippingAddress: entered ?? {},
    suggestedShippingAddressList: check?.suggestions ?? [],
    verifyListFetching: entered !== undefined && !check,
    verifyAddressWarningMessage: check?.warning ?? {},
    verifyAddressPromptMessage: check?.prompt ? { prompt: check.prompt } : {},
    verifyAddressError: check?.error,
    getAddressError: errors.change ?? noError,
    getAddShippingAddressError: errors.add ?? noError,
  };
}
