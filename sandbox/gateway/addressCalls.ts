/*
 * Supplies address forms with countries and states, and checks a typed address.
 */
import type { FastifyInstance } from 'fastify';
import { checkAddress } from '../customers/addressCheck';
import { countries, statesByCountry } from '../customers/countries';

/** What every address form needs, a guest's too. The lists come without an envelope. */
export function addAddressFormCalls(gateway: FastifyInstance) {
  gateway.get('/ecom/my-account/getAllCountries', () => ({ countries }));

  // A missing or unknown country code gives an empty object, not an error.
  gateway.get<{ Querystring: { countryCode?: string } }>('/ecom/my-account/getAllStatesForCountry', ({ query }) => ({
    states: statesByCountry[query.countryCode ?? ''] ?? {},
  }));

  gateway.post<{ Body: Record<string, string> }>('/ecom/address-verification/verifyAddress', ({ body }) => {
    // The form's "postal" becomes postalCode for the check; a missing country counts as US and
    // other missing fields as empty text.
    const { country = 'US', address1 = '', address2 = '', city = '', state = '', postal: postalCode = '' } = body;
    return { verifyAddress: checkAddress({ country, address1, address2, city, state, postalCode }) };
  });
}
