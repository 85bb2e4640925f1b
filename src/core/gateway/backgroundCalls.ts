/**
 * What the gateway is asked for although nobody waits for it: it fills the lower half of a page, or a mark beside what
 * the customer looks at. A call that is urgent on one page and not on another says so itself, by `isBackground`.
 */
export const backgroundCalls: ReadonlySet<string> = new Set(['/global/getConfigurationDetails']);
