import { later } from '../engine';
import { cover } from '../foreground';
import { isIos, phone } from '../phone';
import { answerTo, ask } from '../questions';

type Wishes = { mayShowUserSettingsDialog?: boolean; maxAge?: number };

/** An iPhone without location services says no for its customer. */
const permission = () =>
  isIos && !phone.isLocationOn ? { ...answerTo('location'), status: 'denied', granted: false } : answerTo('location');

let questions = 0;

/** Of several questions at once, an iPhone answers the last alone, and the others never. */
async function askForLocation() {
  if (!isIos) return ask('location');
  if (permission().status !== 'undetermined') return permission();
  questions += 1;
  const own = questions;
  await ask('location');
  return own === questions ? permission() : new Promise<never>(() => {});
}

/** Android offers to switch it on, unless the app doesn't want that. */
async function switchLocationOn({ mayShowUserSettingsDialog = true }: Wishes) {
  if (isIos || !mayShowUserSettingsDialog) throw new Error('Current location is unavailable');
  phone.asked.push('location settings');
  await cover();
  if (!phone.isAgreeable) throw new Error('Location request failed due to unsatisfied device settings');
  phone.isLocationOn = true;
}

function refuseStrangers() {
  if (!permission().granted) throw new Error('Not authorized to use location services');
}

const position = { coords: { latitude: 40.79, longitude: -73.92 } };

export const ExpoLocation = {
  getForegroundPermissionsAsync: async () => permission(),
  requestForegroundPermissionsAsync: askForLocation,
  async enableNetworkProviderAsync() {
    if (!phone.isLocationOn) await switchLocationOn({});
  },
  async getLastKnownPositionAsync({ maxAge = Number.POSITIVE_INFINITY }: Wishes = {}) {
    refuseStrangers();
    return phone.locatedAt !== null && Date.now() - phone.locatedAt <= maxAge ? position : null;
  },
  async getCurrentPositionAsync(wishes: Wishes = {}) {
    refuseStrangers();
    if (!phone.isLocationOn) await switchLocationOn(wishes);
    await later(phone.locatingMs);
    phone.locatedAt = Date.now();
    return position;
  },
};
