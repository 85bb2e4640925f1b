import { useAuthContext } from '#/auth/session/AuthContext';
import { nodeConfig } from '#/core/config/remoteConfig';
import type { Answer } from '#/product/rules/pickup';

/** What the shop has switched on, as far as it concerns product pages. */
export type PageConfiguration = {
  /** Without one, what follows isn't known. */
  answer: Answer;
  isBopisActive: boolean;
  canReserve: boolean;
  /** How long a store keeps what was reserved. */
  holdTime: string;
  storePickupMessage: string;
  hasSweepstakes: boolean;
  /** What members of some types read about stamps, by type. */
  stampMessages: Record<string, string>;
};

export const noConfiguration: PageConfiguration = {
  answer: 'awaited',
  isBopisActive: false,
  canReserve: false,
  holdTime: '',
  storePickupMessage: '',
  hasSweepstakes: false,
  stampMessages: {},
};

/** The configuration as it is now, if it is there. A page keeps the one that it began with. */
export function readConfiguration(): PageConfiguration | undefined {
  const { atgConfig } = useAuthContext.getState();
  if (!atgConfig?.ok) return undefined;
  const gateway = atgConfig.data?.response?.qfConfiguration ?? {};
  const { stampMultiMsgEligibleTermIds: eligible = [], stampMultiplierPdpMsg: messages = {} } = gateway;
  return {
    answer: 'given',
    isBopisActive: Boolean(gateway.enableBopis),
    canReserve: Boolean(gateway.enableRopis),
    holdTime: gateway.ropisItemHeldTime ?? '',
    storePickupMessage: gateway.storePickupMsg ?? 'Available within 2 business hours',
    hasSweepstakes: Boolean(gateway.enableSweepstakes && nodeConfig().enableSweepstakes),
    stampMessages: gateway.enableStampMultiplierMsg
      ? Object.fromEntries(eligible.map((type) => [type, messages[type] ?? '']))
      : {},
  };
}
