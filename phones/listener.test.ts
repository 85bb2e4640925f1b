import { newPhones, startApp } from './app';
import { goBack, hear, press, see, type } from './hands';
import { phone } from './native/phone';
import { enterAsGuest } from './wayIn';

newPhones();

/** Only what follows counts. */
async function hearOf(text: string, act: () => Promise<unknown>) {
  phone.said = '';
  await act();
  await hear(text);
}

test('a screen reader is led to each new page, and back to what was pressed', async () => {
  phone.hasScreenReader = true;
  startApp();
  await enterAsGuest();
  await press('Search');
  await type({ id: 'searchTab_searchField' }, 'holmes', { enter: true });
  await hear('4 results');
  await hearOf('back to', () => press({ label: /^1 of 4/ }));
  await see('Availability');
  await hearOf('1 of 4', goBack);
});
