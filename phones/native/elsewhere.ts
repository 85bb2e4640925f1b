import { linkedPages } from '../../config/linkedPages';
import { ports } from '../../sandbox/ports';
import { complain } from './console';
import { later, soon } from './engine';
import { cover, leave, move } from './foreground';
import { isIos, phone, tell } from './phone';
import { isShown, isWindow } from './screen/kinds';
import { allViews, latest } from './screen/views';

/** Opens an address in the app that it belongs to, as both systems do it for this app. */
export async function openAddress(address: string) {
  phone.opened.push(address);
  if (isIos || !isOwnLink(address)) leave();
  else handBack(address);
}

/** The app has named the browser as the one to open it. */
export async function openInBrowser(address: string) {
  phone.opened.push(address);
  leave();
  return true;
}

const isOwnLink = (address: string) =>
  linkedPages.some((page) => address.startsWith(`http://localhost:${ports.site}${page}`));

/** Android asks whoever claims an address, be it the app that wants it to be opened. */
function handBack(address: string) {
  move('background');
  tell('url', { url: address });
  soon(() => move('active'));
}

/** How long an iPhone's sheet takes to go at most. */
const CLOSING_MS = 500;

/** Shows a form of the phone's own, for the customer to fill in or to close. */
export async function openForm(name: string) {
  phone.opened.push(name);
  if (!isIos) return cover();
  const sheet = allViews().findLast((view) => isWindow(view) && isShown(view));
  await later(CLOSING_MS);
  const now = sheet && latest(sheet);
  if (sheet && !(now && isShown(now))) complain(`An iPhone's ${name} has gone with the sheet that it stood on`);
}
