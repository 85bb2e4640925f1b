import { isIos } from '../phone';
import type { View } from './views';

/** The two systems have other names for some views. */
const named = (names: RegExp) => (view: View) => names.test(view.name);

export const isText = named(/^RCTText$/);
export const isSwitch = named(/Switch$/);
export const isField = named(/TextInput/);
export const isScroller = named(/ScrollView$/);
export const isPicture = named(/Image(View)?$/);
/** What opens over the app, as a sheet does. */
export const isWindow = named(/ModalHostView/);
export const isPage = named(/^RNS(Modal)?Screen$/);
export const isWebView = named(/^RNCWebView$/);
export const isStack = named(/^RNSScreenStack$/);

export const isOn = ({ props }: View) => Boolean(props.value ?? props.on);

export const textOf = ({ name, props, children }: View): string =>
  name === 'RCTRawText' ? String(props.text) : children.map(textOf).join('');

/** A screen reader passes over it, and over all that stands in it. */
export const isPassedOver = ({ props }: View) =>
  isIos ? props.accessibilityElementsHidden === true : props.importantForAccessibility === 'no-hide-descendants';

/** What a screen reader calls a view. */
export function spokenNameOf(view: View): string {
  const name =
    view.props.accessibilityLabel || (isText(view) ? textOf(view) : view.children.map(spokenNameOf).join(' '));
  return String(name).trim();
}

export function around({ parent }: View): View[] {
  return parent ? [...around(parent), parent] : [];
}

/** Whether somebody who looks at the phone sees a view, once they have scrolled to it. */
export function isShown(view: View): boolean {
  const { parent, props } = view;
  // An iPhone's window stands over the app, whatever becomes of the page that has opened it. Android's goes and comes with it.
  if (isWindow(view) && isIos) return props.visible !== false;
  if (props.display === 'none') return false;
  if (isPage(view) && (props.activityState === 0 || isCovered(view))) return false;
  return !parent || isShown(parent);
}

/** A stack shows its last page alone. */
const isCovered = ({ tag, parent }: View) =>
  parent !== undefined && isStack(parent) && parent.children.findLast(isPage)?.tag !== tag;
