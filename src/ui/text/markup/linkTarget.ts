import { isContactLink, isWebAddress } from '#/core/links/siteLinks';

/**
 * The address of a link in a server's text: a web page, a path of the web store's site, or somebody to write to or call.
 * Any other might run as a script or steer another app, and gives nothing.
 */
export function linkTarget(href = '') {
  // Browsers skip these characters, so a scheme could hide between them.
  const address = href.replace(/[\t\r\n]/g, '').trim();
  const isSafe = isWebAddress(address) || isContactLink(address) || /^\/[^/]/.test(address);
  return isSafe ? address : undefined;
}
