import { useEffect } from 'react';
import { useAddressBook } from './addressBook';

export const loadAddresses = () => useAddressBook.getState().load();

/** The customer's address book, loaded anew for whoever shows it: undefined on its way, null when it can't be had. */
export function useSavedAddresses() {
  useEffect(() => {
    loadAddresses();
  }, []);
  return useAddressBook(({ addresses }) => addresses.data);
}
