import { nodeConfig } from '#/core/config/remoteConfig';
import type { Awaiter } from '#/core/gateway/awaiter';
import { fetchAtgConfig } from '#/customer/session/twoStepCheck';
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

/** The configuration that a page keeps. Where it is still missing, the gateway is asked for it. Never fails. */
export async function fetchConfiguration(awaitedBy: Awaiter = 'page'): Promise<PageConfiguration> {
  const atgConfig = await fetchAtgConfig(awaitedBy);
  if (!atgConfig?.ok) return { ...noConfiguration, answer: 'missing' };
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
