import { pages, SLIP } from '../e2e/pages';
import { newPhones, startApp } from './app';
import { followLink, nameless, press, see, textsInSight, waitUntil } from './hands';
import { isWanted, lookAt } from './look/look';
import { isIos } from './native/phone';
import { signIn } from './wayIn';

newPhones();

/** What the other system's phones have. */
const ELSEWHERE = isIos ? /Google Play/ : /Face ID|Touch ID|App Store/;

test('every page opens, says nothing odd, and has a name for all that can be pressed', async () => {
  startApp();
  await signIn();
  // An empty cart has no checkout.
  followLink('/w/hound?ean=9780000120403');
  await press('Add to Cart');
  await see(/Added to cart/i);

  const { navigate, popToTop, getCurrentRoute } = require('#/navigation/service');
  const slips: string[] = [];
  for (const [tab, screens] of Object.entries(pages)) {
    await press(tab);
    for (const [route, params] of screens) {
      const { screen = route } = { ...params } as { screen?: string };
      const name = [route, ...Object.values({ ...params })].join(' ');
      if (!isWanted(name)) continue;
      popToTop();
      navigate(route, params);
      await waitUntil(
        () => getCurrentRoute() === screen,
        () => `${screen} doesn't open`,
      );
      await lookAt(name);
      const faults = [...textsInSight().filter((text) => SLIP.test(text) || ELSEWHERE.test(text)), ...nameless()];
      slips.push(...faults.map((fault) => `${screen}: ${fault}`));
    }
  }
  expect(slips).toEqual([]);
});
