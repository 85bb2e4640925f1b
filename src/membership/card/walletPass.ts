import { whileCustomerStays } from '#/core/customer';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { openURLDeepLink } from '#/core/links/links';
import { Logger } from '#/core/log/logger';
import { nodeJsApiRequest } from '#/customer/profileBackend';
import { phoneSystem } from '#/platform/os';
import { WalletAPI } from '#/platform/wallet';
import type { MembershipType } from '../programmes';

export type MembershipWalletPassRequest = {
  membershipType: MembershipType;
  membershipNumber: string;
  /** In words, as the pass shows it; may be empty. */
  expirationDate: string;
};

/** For an iPhone the pass itself, a file as base64 text; for an Android phone the address where its wallet gets it. */
type WalletPass = string | { url?: string };

export const membershipWalletPass = (card: MembershipWalletPassRequest) =>
  nodeJsApiRequest<WalletPass>({
    method: 'POST',
    endpoint: '/v1/profiles/membershipWalletPass',
    data: { os: phoneSystem, ...card },
  });

/** The customer's card as a pass; null when it can't be had. */
export const fetchWalletPass = (card: MembershipWalletPassRequest) =>
  whileCustomerStays<WalletPass | null | 'left'>(askForPass(card), () => 'left');

async function askForPass(card: MembershipWalletPassRequest) {
  const { ok, data, error } = await membershipWalletPass(card).catch(getStandardFailureAPIResponse);
  if (ok && data) return data;
  Logger.getInstance().error(`No pass for the wallet: ${JSON.stringify(error)}`);
  return null;
}

/** Opens the phone's wallet with the pass. False when that can't be done. */
export async function openWallet(pass: WalletPass) {
  if (typeof pass !== 'string') return openURLDeepLink(pass.url ?? '');
  try {
    await WalletAPI.addPass(pass);
    return true;
  } catch (error) {
    Logger.getInstance().error(`The wallet didn't take the pass: ${error}`);
    return false;
  }
}
