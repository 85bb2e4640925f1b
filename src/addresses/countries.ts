import type { Awaiter } from '#/core/gateway/awaiter';
import { createHolder } from '#/core/holders/createHolder';
import { entryOf, fieldOf, type Load, loadInto, notLoaded } from '#/core/load';
import { getAllCountries, getAllStates } from './addressCalls';

type Countries = {
  /** Names by country code. */
  countries: Load<Record<string, string>>;
  /** The codes of the states, by the country's. Of most countries there are none. */
  states: Record<string, Load<string[]>>;
  loadCountries(awaitedBy?: Awaiter): void;
  loadStates(country: string, awaitedBy?: Awaiter): void;
};

declare module '#/core/holders/createHolder' {
  interface Holders {
    countries: Countries;
  }
}

/** What the forms let people choose from. Each list is loaded once. */
export const { useHolder: useCountries } = createHolder(
  'countries',
  (set, get) => ({
    countries: notLoaded,
    states: {},

    // Most people stay with the country that is chosen already: the states are what they wait for.
    loadCountries(awaitedBy = 'page') {
      if (get().countries.data) return;
      loadInto(fieldOf(get, set, 'countries'), async () => (await getAllCountries(awaitedBy)).data?.countries ?? null);
    },

    loadStates(country, awaitedBy) {
      if (get().states[country]?.data) return;
      loadInto(entryOf(get, set, 'states', country), async () => {
        const { states } = (await getAllStates(country, awaitedBy)).data ?? {};
        return states ? Object.keys(states).sort() : null;
      });
    },
  }),
  { outlastsCustomer: true },
);
