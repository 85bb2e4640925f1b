import { createHolder } from '#/core/holders/createHolder';
import { type Load, loadInto, notLoaded } from '#/core/load';
import { getAllCountries, getAllStates } from './addressCalls';

type Countries = {
  /** Names by country code. */
  countries: Load<Record<string, string>>;
  /** The codes of the states, by the country's. Of most countries there are none. */
  states: Record<string, Load<string[]>>;
  loadCountries(): void;
  loadStates(country: string): void;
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

    loadCountries() {
      if (get().countries.data) return;
      const place = { read: () => get().countries, show: (countries: Countries['countries']) => set({ countries }) };
      loadInto(place, async () => (await getAllCountries()).data?.countries ?? null);
    },

    loadStates(country) {
      if (get().states[country]?.data) return;
      const place = {
        read: () => get().states[country] ?? notLoaded,
        show: (states: Load<string[]>) => set({ states: { ...get().states, [country]: states } }),
      };
      loadInto(place, async () => {
        const { states } = (await getAllStates(country)).data ?? {};
        return states ? Object.keys(states).sort() : null;
      });
    },
  }),
  { outlastsCustomer: true },
);
