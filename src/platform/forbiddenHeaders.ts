/** The headers that this platform doesn't let an app send. */
export const forbiddenHeaders: readonly string[] = [];
