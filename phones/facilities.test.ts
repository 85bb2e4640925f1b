import { newPhones, startApp } from './app';
import { holdBarcode, press, see, seeNoMore, setOffline } from './hands';
import { enterAsGuest } from './wayIn';

newPhones();

test('the camera finds a book by its barcode', async () => {
  startApp();
  await enterAsGuest();
  await press('Search');
  await press({ id: 'searchTab_searchFieldBarcodeButton' });
  await see('Please scan the barcode.');
  await holdBarcode('9780000140807');
  await see(/Call of the Wild$/);
});

test('the app says that it is offline, and that it no longer is', async () => {
  startApp();
  await enterAsGuest();
  setOffline(true);
  await see('No Internet Connection');
  setOffline(false);
  await seeNoMore('No Internet Connection');
});
