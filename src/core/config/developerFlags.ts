/** A diagnostic for developers. It runs only while `enabled`; `verbose` chooses its fuller form. */
export type DeveloperFlag = {
  enabled: boolean;
  /**
   * Left out where a diagnostic has no fuller form.
   */
  verbose?: boolean;
  settings?: Record<string, unknown>;
};

/**
 * One table for the whole app, changed in place. `satisfies` checks each entry but keeps the exact
 * names, from which `DeveloperFlagName` is made, so a misspelt name doesn't compile.
 */
export const developerFlags = {
  logColors: { enabled: false },
  logCookies: { enabled: false, verbose: false },
  logRequests: { enabled: false, verbose: false },
  logResponses: { enabled: false, verbose: false },
  logSecureStorageWritesInPlainText: { enabled: false, verbose: false },
  logSecureStorageReadsInPlainText: { enabled: false, verbose: false },
  logReactNavigationRouteChanges: { enabled: false, verbose: false },
  logRedux: { enabled: false, verbose: false },
  logCQContentWebViewMessages: { enabled: false },
  inspectReduxReducers: {
    enabled: false,
    verbose: false,
    settings: { include: ['atg', 'guestInfo'], exclude: [], sendToCapture: true },
  },
  interceptAxiosRequests: { enabled: true, verbose: true, settings: { sendToCapture: true } },
  interceptAxiosResponses: { enabled: true, verbose: true, settings: { sendToCapture: true } },
  uiDebugTab: { enabled: false },
  quickLogout: { enabled: false },
  quickLogin: { enabled: false, settings: { username: '', password: '' } },
  debugMenu: {
    enabled: false,
    settings: {
      dumpReduxStore: true,
      resetReduxStore: true,
      clearAsyncStorage: true,
      dumpKeychain: true,
      clearKeychain: true,
    },
  },
  captureServer: { enabled: false, verbose: false, settings: { url: 'http://127.0.0.1:7001/capture' } },
} satisfies Record<string, DeveloperFlag>;

type DeveloperFlagName = keyof typeof developerFlags;

/** Switches every diagnostic off, whatever the table says. Their settings stay. */
export function disableDeveloperFlags() {
  // Read as `DeveloperFlag`, since not every entry in the table has a `verbose` to set.
  for (const flag of Object.values<DeveloperFlag>(developerFlags)) {
    // Changes the entry itself, so whoever already holds the table or one of its flags sees it go
    // off.
    flag.enabled = false;
    if ('verbose' in flag) flag.verbose = false;
  }
}

/**
 * Gives null when the flag has no settings or lacks this key; a stored false comes back as false.
 * `enabled` isn't looked at, so a setting can be read while its flag is off.
 */
export function getDeveloperFlagSetting(name: DeveloperFlagName, key: string): unknown {
  const { settings } = developerFlags[name] as DeveloperFlag;
  return settings && key in settings ? settings[key] : null;
}
