import { performance } from 'node:perf_hooks';
import { setTimeout as pause } from 'node:timers/promises';
import { ports } from '../sandbox/ports';
import { leave, letTimePass, move } from './native/foreground';
import { isIos, network, phone, tell } from './native/phone';
import { showKeyboard } from './native/screen/keyboard';
import {
  around,
  isField,
  isOn,
  isPassedOver,
  isShown,
  isSwitch,
  isText,
  isWebView,
  isWindow,
  spokenNameOf,
  textOf,
} from './native/screen/kinds';
import { dimensions, hold, safeArea } from './native/screen/layout';
import { allViews, drawAgain, latest, placeOf, tellView, type View } from './native/screen/views';
import { endPage, movePage } from './native/screen/webViews';

/** What somebody looks for: a text, or a view by its test id or by what a screen reader says. */
type Target = string | RegExp | { id: string } | { label: string | RegExp };

const PATIENCE_MS = 20_000;
/** No hand is quicker: meanwhile the app has taken in what it has done. */
const HAND_MS = 50;

const fits = (text: unknown, wanted: string | RegExp) =>
  typeof text === 'string' && (typeof wanted === 'string' ? text.trim() === wanted : wanted.test(text));

function isTarget(view: View, target: Target) {
  if (typeof target === 'string' || target instanceof RegExp) return isText(view) && fits(textOf(view), target);
  return 'id' in target ? view.props.testID === target.id : fits(view.props.accessibilityLabel, target.label);
}

/** The one in front; undefined when there is none. */
const look = (target: Target) => allViews().findLast((view) => isTarget(view, target) && isShown(view));

export async function waitUntil<Value>(find: () => Value, missing: () => string) {
  const end = performance.now() + PATIENCE_MS;
  while (true) {
    const found = find();
    if (found) return found;
    if (performance.now() > end) throw new Error(missing());
    await pause(20);
  }
}

const nameOf = (target: Target) =>
  typeof target === 'string' || target instanceof RegExp ? target : Object.values(target)[0];

/** Also what one comes to by scrolling. */
export const textsInSight = () =>
  allViews()
    .filter((view) => isText(view) && isShown(view))
    .map(textOf);

export const see = (target: Target) =>
  waitUntil(
    () => look(target),
    () => `There is no ${nameOf(target)}, but: ${textsInSight().join(' | ')}`,
  );

export const seeNoMore = (target: Target) =>
  waitUntil(
    () => !look(target),
    () => `There still is ${nameOf(target)}`,
  );

/** By a screen reader, without looking for it. */
export const hear = (text: string) =>
  waitUntil(
    () => phone.said.includes(text),
    () => `Nobody has said "${text}", but:\n${phone.said}`,
  );

/** What a screen reader stops at, and has nothing to say. Fields have the text beside them. */
export const nameless = () =>
  allViews()
    .filter((view) => view.props.accessible === true && !isText(view) && !isField(view) && isShown(view))
    .filter((view) => !spokenNameOf(view) && ![...around(view), view].some(isPassedOver))
    .map(({ name, props }) => `${name} ${props.testID ?? ''} without a name`);

/** As soon as the app takes it. */
export async function press(target: Target) {
  const view = await waitUntil(
    () => {
      const found = look(target);
      return phone.place === 'active' && found && ![...around(found), found].some(isDisabled) ? found : undefined;
    },
    () => `${nameOf(target)} can't be pressed, but there is: ${textsInSight().join(' | ')}`,
  );
  if (isSwitch(view)) return turn(view, !isOn(view));
  const { pageX = 0, pageY = 0, width = 0, height = 0 } = placeOf(view) ?? {};
  const finger = {
    identifier: 1,
    target: view.tag,
    pageX: pageX + width / 2,
    pageY: pageY + height / 2,
    timestamp: performance.now(),
  };
  tellView(view, 'topTouchStart', { ...finger, touches: [finger], changedTouches: [finger] });
  tellView(view, 'topTouchEnd', { ...finger, touches: [], changedTouches: [finger] });
  await pause(HAND_MS);
}

/** The app may ask something first. */
function turn(view: View, value: boolean) {
  tellView(view, 'topChange', { value });
  return waitUntil(
    () => isOn(latest(view) ?? view) === value,
    () => 'The switch stays as it was',
  );
}

const isDisabled = ({ props }: View) =>
  (props.accessibilityState as { disabled?: boolean } | undefined)?.disabled === true;

let changes = 0;

/** Writes into a field, or the one in a view, and presses Enter if that is wanted. */
export async function type(target: Target, text: string, { enter = false } = {}) {
  const field = await fieldIn(target);
  changes += 1;
  tellView(field, 'topFocus');
  tellView(field, 'topChange', { text: takenBy(field, text), eventCount: changes });
  await pause(HAND_MS);
  if (enter) tellView(field, 'topSubmitEditing', { text });
  tellView(field, 'topEndEditing', { text });
  tellView(field, 'topBlur');
  await pause(HAND_MS);
}

/** Writes into several fields at one stroke, each by its test id, as phones do it with what they know of somebody. */
export async function fillIn(texts: Record<string, string>) {
  const fields = await Promise.all(Object.keys(texts).map((id) => fieldIn({ id })));
  changes += 1;
  Object.values(texts).forEach((text, index) => {
    const field = fields[index];
    if (field) tellView(field, 'topChange', { text: takenBy(field, text), eventCount: changes });
  });
  await pause(HAND_MS);
}

/** What goes beyond the field's length is lost. */
const takenBy = ({ props }: View, text: string) => text.slice(0, Number(props.maxLength ?? text.length));

/** Taps into a field: the keyboard comes up, and stays. */
export async function tapInto(target: Target) {
  const field = await fieldIn(target);
  tellView(field, 'topFocus');
  showKeyboard();
  await pause(HAND_MS);
}

const fieldIn = (target: Target) =>
  waitUntil(
    () => allViews().findLast((view) => isField(view) && isShown(view) && isIn(view, look(target))),
    () => `${nameOf(target)} is no field`,
  );

const isIn = (view: View, other?: View) => [...around(view), view].some(({ tag }) => tag === other?.tag);

/** An Android phone has a button for it, an iPhone's page its own. */
export async function goBack() {
  if (isIos) return press({ label: /^back/i });
  const window = allViews().findLast((view) => isWindow(view) && isShown(view));
  if (window) tellView(window, 'topRequestClose');
  else tell('hardwareBackPress');
}

/** By the Home key, or to another app. */
export async function leaveApp() {
  leave();
  await pause(HAND_MS);
}

/** Lays the phone on its side. */
export async function turnPhone() {
  hold(true);
  tell('didUpdateDimensions', dimensions());
  for (const view of allViews()) if (view.name === 'RNCSafeAreaProvider') tellView(view, 'topInsetsChange', safeArea());
  drawAgain();
  await pause(HAND_MS);
}

/** At once, or so much later by the phone's clock. */
export async function returnToApp({ afterMs = 0 } = {}) {
  if (afterMs > 0) letTimePass(afterMs);
  move('active');
  await pause(HAND_MS);
}

/** Opens a link of the web store, as the system hands it to the running app. */
export const followLink = (path: string) => tell('url', { url: linkTo(path) });
export const linkTo = (path: string) => `http://localhost:${ports.site}${path}`;

const webView = () =>
  waitUntil(
    () => allViews().findLast((view) => isWebView(view) && isShown(view)),
    () => 'There is no web page',
  );

/** Taps into a field of a web page, and gives that page. */
export async function tapIntoPage() {
  const page = await webView();
  showKeyboard();
  await pause(HAND_MS);
  return page;
}

/** The page in a web view shows another part of itself, or another state. */
export const moveWithinPage = async (address: string) => movePage(await webView(), address);

/** The system is short of memory, and ends what is in a web view. */
export const endWebPage = async () => endPage(await webView());

/** Until the app has read it: a camera gives many pictures a second. */
export async function holdBarcode(data: string) {
  const camera = await waitUntil(
    () => allViews().find(({ name }) => /ExpoCamera/.test(name)),
    () => 'The camera is off',
  );
  await waitUntil(
    () => {
      tellView(camera, 'onBarcodeScanned', { type: 'ean13', data, cornerPoints: [], bounds: {} });
      return !latest(camera);
    },
    () => 'The camera reads nothing',
  );
}

export function setOffline(isOffline: boolean) {
  phone.isOffline = isOffline;
  tell('netInfo.networkStatusDidChange', network());
}
