/*
 * Each action picks one method of a holder, through a maker built once per holder, so state and
 * work stay in the holders and none is kept here.
 */
import { actionsOf } from '#/core/holders/holderActions';
import { useAddressBook } from './addressBook';
import { useCountries } from './countries';
import { useEnteredAddress } from './enteredAddress';

// @public Addresses for code that knows the central store alone.

const bookActionOf = actionsOf(useAddressBook);
const countriesActionOf = actionsOf(useCountries);
const entryActionOf = actionsOf(useEnteredAddress);

export const getAllCountriesAction = countriesActionOf((countries) => countries.loadCountries);
export const getStatesAction = countriesActionOf((countries) => countries.loadStates);
/**
 * The wrapper takes no arguments, so nothing given to the action can land in the `awaitedBy` of
 * `load`.
 */
export const addressDetailsAction = bookActionOf((book) => () => book.load());
export const addAddressToProfileAction = bookActionOf((book) => book.add);
export const setEnteredShippingAddressAction = entryActionOf((entry) => entry.enter);
export const verifyAddressAction = entryActionOf((entry) => entry.verify);
