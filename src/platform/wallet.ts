import { requireOptionalNativeModule } from 'expo';

type WalletPass = { canAddPasses(): boolean; addPass(file: string): Promise<void> };
const walletPass = () => requireOptionalNativeModule<WalletPass>('WalletPass');

/** The wallet of an iPhone. The one of Android takes its passes from a web address. */
export const WalletAPI = {
  canAddPasses: () => walletPass()?.canAddPasses() ?? false,

  /** Opens the wallet with the pass, a file as base64 text; the customer adds it or not. Raises when that can't be done. */
  addPass: async (file: string) => walletPass()?.addPass(file),
};
