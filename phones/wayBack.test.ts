import { setTimeout as pause } from 'node:timers/promises';
import { newPhones, startApp } from './app';
import { followLink, goBack, press, see, seeNoMore, type, waitUntil } from './hands';
import { isIos, phone } from './native/phone';
import { enterAsGuest, signIn } from './wayIn';

newPhones();

test('a sheet gives way to a link, and is there again after it', async () => {
  startApp();
  await enterAsGuest();
  await press('Search');
  await type({ id: 'searchTab_searchField' }, 'classic', { enter: true });
  await press('Formats');
  await see('Reset');
  followLink('/w/hound?ean=9780000120403');
  await see(/Hound of the Baskervilles$/);
  await seeNoMore('Reset');
  await goBack();
  await see('Reset');
  if (isIos) await press({ label: /close/i });
  else await goBack();
  await seeNoMore('Reset');
});

test('a question about the page before is gone when a link has opened another, and takes nothing away', async () => {
  phone.isAgreeable = false;
  startApp();
  await enterAsGuest();
  await press({ id: 'searchTab_searchFieldBarcodeButton' });
  await see('Enable camera access?');
  followLink('/w/hound?ean=9780000120403');
  await see(/Hound of the Baskervilles$/);
  await seeNoMore('Enable camera access?');
  await press('Add to Wishlist');
  await see(/^You must be signed in/);
  followLink('/w/pride?ean=9780000110107');
  await see(/Pride and Prejudice$/);
  await seeNoMore(/^You must be signed in/);
});

if (!isIos) {
  test('a link that comes right after a press opens its page in front of what the press opens', async () => {
    startApp();
    await signIn();
    await press({ id: 'homepage_membershipDrawerClosed' });
    await press('Join Rewards');
    followLink('/w/hound?ean=9780000120403');
    // Until the sheet has gone.
    await pause(600);
    await see(/Hound of the Baskervilles$/);
    await goBack();
    await see(/^Collect Stamps/);
  });

  test('the Back button leads back through the pages, and out of the app', async () => {
    startApp();
    await enterAsGuest();
    await press('Browse Categories');
    await see('Bestsellers');
    await goBack();
    await see('Staff Picks');
    expect(phone.place).toBe('active');
    await goBack();
    await waitUntil(
      () => phone.place === 'background',
      () => 'The app stays in front',
    );
  });
}
