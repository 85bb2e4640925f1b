/**
 * The host that served the page also counts as the development machine.
 */
export const developmentHost = window.location.hostname;
