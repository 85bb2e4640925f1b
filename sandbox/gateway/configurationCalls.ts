/*
 * Hands the web store its settings, which are the same for every caller and don't depend on a
 * session.
 */
import type { FastifyInstance } from 'fastify';
import { done } from './replies';

/**
 * Built once when the module loads; the handler wraps this same object in each reply.
 */
const qfConfiguration = {
  eProtectJSUrl: '',
  paypageId: 'sandbox-paypage',
  reportGroup: 'Sandbox',
  enableWPPGPhase2: false,
  initialOrderHistoryCount: 10,
  mfaEnabled: true,
  enableRopis: true,
  enableBopis: true,
  ropisItemHeldTime: '3 days',
  storePickupMsg: 'Most orders are ready within 2 hours.',
  enableStampMultiplierMsg: true,
  stampMultiMsgEligibleTermIds: ['16', '18', '19'],
  stampMultiplierPdpMsg: { 16: 'Earn: 2x stamps on this item.', 18: 'Earn: 2x stamps on this item.' },
  enableSweepstakes: true,
};

export function addConfigurationCalls(gateway: FastifyInstance) {
  gateway.get('/ecom/global/getConfigurationDetails', () => done({ qfConfiguration }));
}
