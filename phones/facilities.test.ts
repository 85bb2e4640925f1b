import { ports } from '../sandbox/ports';
import { control, newPhones, startApp } from './app';
import {
  followLink,
  goBack,
  hear,
  holdBarcode,
  press,
  see,
  seeNoMore,
  setOffline,
  tapInto,
  type,
  waitUntil,
} from './hands';
import { isIos, phone } from './native/phone';
import { isPicture } from './native/screen/kinds';
import { allViews, type View } from './native/screen/views';
import { enterAsGuest } from './wayIn';

newPhones();

test('books are found by their title and by their barcode, and opened again by one press', async () => {
  startApp();
  await enterAsGuest();
  await type({ id: 'searchTab_searchField' }, 'hound', { enter: true });
  await see(/Hound of the Baskervilles$/);
  await type({ id: 'searchTab_searchField' }, '');
  await press({ id: 'searchTab_searchFieldBarcodeButton' });
  await see('Please scan the barcode.');
  await holdBarcode('9780000140807');
  await see(/Call of the Wild$/);

  await goBack();
  await tapInto({ id: 'searchTab_searchField' });
  await press({ id: 'bookHorizontalRow_bookImageTouchableContainer_9780000140807' });
  await see(/Call of the Wild$/);
});

test('the stores stand on the map', async () => {
  startApp();
  await enterAsGuest();
  await press('Stores');
  const pins = await waitUntil(
    () => {
      const found = allViews().filter(({ name }) => name === 'RNMapsMarker');
      return found.length > 0 ? found : undefined;
    },
    () => 'The map is empty',
  );
  // Apple's map doesn't load the picture of a pin, but shows what stands in the pin.
  const holdsPicture = (view: View): boolean => isPicture(view) || view.children.some(holdsPicture);
  const isBare = (pin: View) => !(isIos ? holdsPicture(pin) : pin.props.image);
  expect(pins.filter(isBare).map(({ props }) => props.title)).toEqual([]);
});

test('nobody is asked for their location again, unless they want to be found', async () => {
  const questions = () => phone.asked.filter((question) => question.startsWith('location'));
  Object.assign(phone, { isAgreeable: false, isLocationOn: isIos });
  startApp();
  await enterAsGuest();
  for (const [ean, title] of [
    ['9780000140807', /Call of the Wild$/],
    ['9780000120403', /Hound of the Baskervilles$/],
  ] as const) {
    followLink(`/w/book?ean=${ean}`);
    await see(title);
    await waitUntil(
      () => questions().length > 0,
      () => 'The page asks for no location',
    );
  }
  await press('Stores');
  await see('Q&F Stores');
  expect(questions()).toEqual(['location']);

  phone.isAgreeable = true;
  await press({ label: 'center on your location' });
  await see(isIos ? 'See Q&F stores near you' : 'Nearby Stores');
  expect(questions()).toEqual(isIos ? ['location'] : ['location', 'location', 'location settings']);
});

test('a request ends with its time, which only an iPhone tells from a lost connection', async () => {
  startApp();
  await control('faults', { path: '/node/config', delayMs: 500 });
  const request = new XMLHttpRequest();
  request.open('GET', `http://localhost:${ports.services}/node/config`);
  request.withCredentials = false;
  request.timeout = 100;
  const end = await new Promise((resolve) => {
    for (const type of ['load', 'error', 'timeout'] as const) request.addEventListener(type, () => resolve(type));
    request.send();
  });
  expect(end).toBe(isIos ? 'timeout' : 'error');
});

test('the app says that it is offline, and that it no longer is', async () => {
  phone.hasScreenReader = true;
  startApp();
  await enterAsGuest();
  setOffline(true);
  await see('No Internet Connection');
  await hear('No Internet Connection');
  setOffline(false);
  await seeNoMore('No Internet Connection');
});
