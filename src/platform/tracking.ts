import {
  getTrackingPermissionsAsync,
  type PermissionResponse,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency';
import { phoneSystem } from './os';
import { AuthorizationStatus } from './trackingStatus';

const statusOf: Record<PermissionResponse['status'], AuthorizationStatus> = {
  undetermined: AuthorizationStatus.NotDetermined,
  denied: AuthorizationStatus.Denied,
  granted: AuthorizationStatus.Authorized,
};

/** Android has no such question; its module would say "granted". */
async function answerOf(module: () => Promise<PermissionResponse>): Promise<AuthorizationStatus> {
  if (phoneSystem !== 'ios') return AuthorizationStatus.Unavailable;
  try {
    return statusOf[(await module()).status];
  } catch {
    return AuthorizationStatus.Unavailable;
  }
}

/** The phone's question whether the app may track its customer. Neither operation fails. */
export const AppTrackingTransparency = {
  /** The answer so far, without asking. */
  authorizationStatus: () => answerOf(getTrackingPermissionsAsync),
  /** Asks, unless the customer has answered before, and gives the answer. */
  requestTrackingAuthorization: () => answerOf(requestTrackingPermissionsAsync),
};
