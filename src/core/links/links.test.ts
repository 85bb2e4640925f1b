/*
 * Replaces the phone's own opener with spies that say yes unless a test overrules them for one
 * call, then checks which addresses are handed over and what comes back when the phone refuses or
 * fails.
 */
import { config, deployment } from '#/core/config/config';
import { links } from '#/platform/links';
import { eanFromUrl, openURLDeepLink, safeCanOpenURL, safeOpenURL } from './links';

const canOpen = jest.spyOn(links, 'canOpen').mockResolvedValue(true);
const open = jest.spyOn(links, 'open').mockResolvedValue(true);

const site = config.api.atgGateway.webBaseUrl;

test.each([
  [`${site}/membership/`, '?st=APPRD&sid=redirect&2sid=/membership/'],
  [`${site}/w/it?ean=1`, '&st=APPRD&sid=redirect&2sid=/w/it?ean=1'],
  [`${deployment.testSiteUrl}/h/help`, '?st=APPRD&sid=redirect&2sid=/h/help'],
  ['https://elsewhere.example/', '?st=APPRD&sid=redirect&2sid='],
  ['tel:+12125550100', ''],
])('%s opens with its origin attached', async (address, tracking) => {
  expect(await openURLDeepLink(address)).toBe(true);
  // The phone is asked about the bare address; the tracking values are added only for the opening
  // itself.
  expect(canOpen).toHaveBeenLastCalledWith(address);
  expect(open).toHaveBeenLastCalledWith(address + tracking);
});

test('an address that nothing can open is left alone', async () => {
  // The spy is shared by the whole file, so earlier calls must be forgotten before claiming that
  // none was made.
  open.mockClear();
  canOpen.mockResolvedValueOnce(false);
  expect(await openURLDeepLink('wallet:card')).toBe(false);
  expect(open).not.toHaveBeenCalled();
});

test('a phone that fails answers no', async () => {
  canOpen.mockRejectedValueOnce(new Error('no'));
  open.mockRejectedValueOnce(new Error('no'));
  expect([await safeCanOpenURL('x:'), await safeOpenURL('x:')]).toEqual([false, false]);
});

// The number ends at the next "&" or "#", wherever it stands in the query.
test.each([
  ['https://site.example/w/it?ean=978&st=x#reviews', '978'],
  ['/w/it?st=x&ean=978#reviews', '978'],
  ['/w/it', undefined],
])('the product of %s is %s', (address, ean) => {
  expect(eanFromUrl(address)).toBe(ean);
});
