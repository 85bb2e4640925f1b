import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import type { AwaitedBy } from '#/core/gateway/callQueue';
import { CommerceEndpoints } from '#/core/gateway/commerceEndpoints';
import type { CommerceReply } from '#/core/gateway/commercePost';

/** What the commerce gateway has switched on, and the addresses of the card processor's pay page. */
export type QfConfiguration = {
  eProtectJSUrl: string;
  paypageId: string;
  reportGroup: string;
  enableWPPGPhase2: boolean;
  initialOrderHistoryCount: number;
  mfaEnabled: boolean;
  enableRopis: boolean;
  enableBopis: boolean;
  ropisItemHeldTime: string;
  storePickupMsg: string;
  enableStampMultiplierMsg: boolean;
  /** The membership types whose customers read of more stamps, and what they read by type. */
  stampMultiMsgEligibleTermIds: string[];
  stampMultiplierPdpMsg: Record<string, string>;
  enableSweepstakes: boolean;
};

export const getConfigurationGlobals = (awaitedBy?: AwaitedBy) =>
  atgApiRequest<CommerceReply<unknown, { qfConfiguration: Partial<QfConfiguration> }>>({
    method: 'GET',
    endpoint: CommerceEndpoints.GET_CONFIGURATION_GLOBALS,
    awaitedBy,
  });
