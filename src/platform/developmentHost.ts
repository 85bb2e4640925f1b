import { type TurboModule, TurboModuleRegistry } from 'react-native';

interface SourceCode extends TurboModule {
  getConstants: () => { scriptURL?: string | null };
}

const bundleAddress = TurboModuleRegistry.get<SourceCode>('SourceCode')?.getConstants().scriptURL;

/** The machine that serves the app during development, as the phone reaches it. */
export const developmentHost = /^https?:\/\/([^:/]+)/.exec(bundleAddress ?? '')?.[1] ?? 'localhost';
