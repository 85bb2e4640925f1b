import { complain } from '../console';
import { isIos, phone } from '../phone';
import { around, isPage, isShown, isStack, isWebView, isWindow } from './kinds';
import { type Place, safeArea } from './layout';
import { loadingOf, showPicture } from './pictures';
import { allViews, placeOf, tellView, type View, whenDrawn } from './views';
import { loadPage } from './webViews';

const picture = { width: 100, height: 150 };

/** What some views say as soon as they are there. */
const FIRST_WORDS: [name: RegExp, event: string, facts?: () => object][] = [
  [/^RNCSafeAreaProvider$/, 'topInsetsChange', safeArea],
  [/^RCTImageView$/, 'topLoad', () => ({ source: picture })],
  [/^RCTImageView$/, 'topLoadEnd'],
  [/^RNMapsMapView$/, 'topMapReady'],
];

/** How long an iPhone takes to move a page of a stack, in milliseconds. */
const TRANSITION = 350;
let lastMove = 0;

/** No picture has a reason to be loaded so often. */
const RESTLESS = 20;

type Look = { isShown: boolean; loading?: string; loads: number };

let looks = new Map<number, Look>();
let places = new Map<number, Place | undefined>();

/** After each drawing, the phone's views tell by themselves what has become of them. */
whenDrawn((drawnAt) => {
  const views = allViews();
  const formerPlaces = places;
  places = new Map(views.map((view) => [view.tag, placeOf(view)]));
  for (const view of views) tellPlace(view, formerPlaces.get(view.tag));

  // Android lays out an app that isn't in front, but draws nothing of it.
  if (!isIos && phone.place !== 'active') return;
  const former = looks;
  looks = new Map(views.map((view) => [view.tag, lookAt(view, former.get(view.tag))]));
  for (const view of views) tellWhatChanged(view, former.get(view.tag), drawnAt);
});

function tellPlace(view: View, before: Place | undefined) {
  const now = places.get(view.tag);
  if (view.props.onLayout && now && !isSame(now, before)) tellView(view, 'topLayout', { layout: now });
}

const lookAt = (view: View, before: Look | undefined): Look => ({
  isShown: isShown(view),
  loading: loadingOf(view),
  loads: before?.loads ?? 0,
});

function tellWhatChanged(view: View, before: Look | undefined, drawnAt: number) {
  const now = looks.get(view.tag);
  if (!now) return;
  if (!before) {
    for (const [name, event, facts] of FIRST_WORDS) if (name.test(view.name)) tellView(view, event, facts?.());
    if (isWebView(view)) loadPage(view, 'about:blank');
  }
  if (now.loading && now.loading !== before?.loading) {
    now.loads += 1;
    if (now.loads === RESTLESS) complain(`This picture is loaded again and again: ${now.loading}`);
    showPicture(view);
  }
  if (now.isShown === (before?.isShown ?? false)) return;
  if (isPage(view)) {
    // Other pages are moved by the app itself.
    if (view.parent && isStack(view.parent)) lastMove = drawnAt;
    tellView(view, now.isShown ? 'topWillAppear' : 'topWillDisappear');
    tellView(view, now.isShown ? 'topAppear' : 'topDisappear');
  }
  if (!isWindow(view)) return;
  if (isIos && now.isShown && drawnAt - lastMove < TRANSITION && around(view).some(isPage)) {
    complain('An iPhone would never show this window, because pages are still moving');
  }
  if (isIos && now.isShown && allViews().some(({ name }) => name === 'RNSModalScreen')) {
    complain('An iPhone would never show this window, because a page has one of its own');
  }
  if (now.isShown) tellView(view, 'topShow');
  else if (isIos) tellView(view, 'topDismiss');
}

const isSame = (one: Place, other: Place | undefined) =>
  (['x', 'y', 'width', 'height'] as const).every((side) => one[side] === other?.[side]);
