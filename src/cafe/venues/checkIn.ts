import { useApi } from '#/core/holders/api';
import { type CafeErrors, changeCafe, inTurn, messagesOf } from '../cafeChange';
import { reportCafeError, reportCafeProblem } from '../cafeErrorTexts';
import { updateCartAction } from '../cart/cafeCart';
import { ravidedodApiRequest } from '../services';
import { useCafe } from '../useCafe';
import type { Id } from '../wire';
import { getCafeVenueByExternalId } from './venueCalls';
import { fetchCafeVenueAction, listVenues } from './venueSearch';

// The service keeps one check-in for each customer, and the cart belongs to it.

const NO_CAFE = 'There was an issue trying to find a cafe at this store, please select a different location';

/** Where to check in; without either, wherever the service has the customer checked in already. */
type Place = { storeId: string; venueId?: undefined } | { venueId: Id; storeId?: undefined };

/** Checks the customer in at a café, or at that of a store. False when that isn't possible. */
export const checkInUserStoreAction = (place?: Place) =>
  follow(async () => {
    if (place?.storeId) {
      await checkOut();
      return checkInAtStore(place.storeId);
    }
    const venueId = place?.venueId ?? (await getCurrentCheckedIn());
    return venueId ? checkInAt(venueId) : false;
  });

export const checkInVenueAction = (venueId: Id) => checkInUserStoreAction({ venueId });

/** Keeps the cart when the customer is there already. */
export const checkInVenueWithQfStoreId = (storeId: string) => follow(() => checkInAtStore(storeId));

const follow = (work: () => Promise<boolean>) =>
  inTurn(async () => {
    const api = useApi.getState();
    api.fetching('checkIn');
    const isCheckedIn = await work().catch(() => false);
    api[isCheckedIn ? 'success' : 'failed']('checkIn');
    return isCheckedIn;
  });

async function checkInAtStore(storeId: string) {
  const venues = (await getCafeVenueByExternalId(storeId)) ?? [];
  const [venue] = venues;
  if (!venue) {
    reportCafeError('body', NO_CAFE);
    return false;
  }
  listVenues(venues);
  return checkInAt(venue.id);
}

async function checkInAt(venueId: Id) {
  // Checking in anew would empty the cart.
  if ((await getCurrentCheckedIn()) !== venueId) {
    await checkOut();
    const outcome = await changeCafe(() => checkInUser(venueId), {
      reasonOf,
      hasHappened: async () => {
        const current = await getCurrentCheckedIn();
        return current === undefined ? undefined : current === venueId;
      },
    });
    if (outcome.kind !== 'done') {
      reportCafeProblem(outcome);
      return false;
    }
  }
  await Promise.all([fetchCafeVenueAction(venueId), updateCartAction(true)]);
  useCafe.setState({ checkedInVenue: venueId });
  return true;
}

function reasonOf(errors: CafeErrors) {
  const state = [errors.venue ?? []].flat().join();
  return state
    ? `Selected cafe store currently ${state}, please try a different location.`
    : messagesOf(errors, 'base');
}

/** A former check-in that can't be ended gives way to the next one. */
async function checkOut() {
  await ravidedodApiRequest({ method: 'DELETE', endpoint: CURRENT });
  useCafe.setState({ checkedInVenue: null, cart: undefined });
}

const CURRENT = '/users/v1/check-ins/current';

/** Where the service has the customer checked in: null for nowhere, undefined when it can't be had. */
export async function getCurrentCheckedIn(): Promise<Id | null | undefined> {
  const { ok, data } = await ravidedodApiRequest<{ check_in?: { venue?: { id?: Id } } }>({
    method: 'GET',
    endpoint: CURRENT,
  });
  return ok ? (data?.check_in?.venue?.id ?? null) : undefined;
}

const checkInUser = (venueId: Id) =>
  ravidedodApiRequest<{ errors?: CafeErrors }>({
    method: 'POST',
    endpoint: `/users/v1/venues/${encodeURIComponent(venueId)}/check-ins`,
  });
