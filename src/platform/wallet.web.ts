/*
 * Reports that passes can be added, and puts each one in the outbox.
 */
import { putInOutbox } from './outbox';

export const WalletAPI = {
  canAddPasses: () => true,

  addPass: async (file: string) => putInOutbox('wallet', { file }),
};
