import { getAndroidId, getIosIdForVendorAsync } from 'expo-application';
import { phoneSystem } from './os';

/** The id of this installation on this phone; the empty text when the phone gives none. */
export const getDeviceId = async () => (phoneSystem === 'ios' ? await getIosIdForVendorAsync() : getAndroidId()) ?? '';
