import { complain } from '../console';
import { isIos } from '../phone';
import { around, isPage, isShown, isWindow } from './kinds';
import { type Place, SCREEN } from './layout';
import { allViews, placeOf, tellView, type View, whenDrawn } from './views';

const insets = { top: 47, right: 0, bottom: 34, left: 0 };
export const safeArea = { insets, frame: { x: 0, y: 0, ...SCREEN } };
const picture = { width: 100, height: 150 };
const page = { url: 'about:blank', title: '', canGoBack: false, canGoForward: false, lockIdentifier: 0 };

/** What some views say as soon as they are there. */
const FIRST_WORDS: [name: RegExp, event: string, facts?: object][] = [
  [/^RNCSafeAreaProvider$/, 'topInsetsChange', safeArea],
  [/^RCTImageView$/, 'topLoad', { source: picture }],
  [/^RCTImageView$/, 'topLoadEnd'],
  [/^ViewManagerAdapter_ExpoImage$/, 'onLoad', { source: picture, cacheType: 'none' }],
  [/^RNMapsMapView$/, 'topMapReady'],
  [/^RNCWebView$/, 'topLoadingStart', { ...page, loading: true }],
  [/^RNCWebView$/, 'topLoadingFinish', { ...page, loading: false }],
];

/** How long an iPhone takes to move a page, in milliseconds. */
const TRANSITION = 350;
let lastMove = 0;

type Look = { place: Place | undefined; isShown: boolean };

let looks = new Map<number, Look>();

/** After each drawing, the phone's views tell by themselves what has become of them. */
whenDrawn(() => {
  const former = looks;
  const views = allViews();
  looks = new Map(views.map((view) => [view.tag, { place: placeOf(view), isShown: isShown(view) }]));
  for (const view of views) tellWhatChanged(view, former.get(view.tag));
});

function tellWhatChanged(view: View, before: Look | undefined) {
  const now = looks.get(view.tag);
  if (!now) return;
  if (!before) {
    for (const [name, event, facts] of FIRST_WORDS) if (name.test(view.name)) tellView(view, event, facts);
  }
  if (view.props.onLayout && now.place && !isSame(now.place, before?.place)) {
    tellView(view, 'topLayout', { layout: now.place });
  }
  if (now.isShown === (before?.isShown ?? false)) return;
  if (isPage(view)) {
    lastMove = performance.now();
    tellView(view, now.isShown ? 'topWillAppear' : 'topWillDisappear');
    tellView(view, now.isShown ? 'topAppear' : 'topDisappear');
  }
  if (!isWindow(view)) return;
  if (isIos && now.isShown && performance.now() - lastMove < TRANSITION && around(view).some(isPage)) {
    complain('An iPhone would never show this window, because pages are still moving');
  }
  if (now.isShown) tellView(view, 'topShow');
  else if (isIos) tellView(view, 'topDismiss');
}

const isSame = (one: Place, other: Place | undefined) =>
  (['x', 'y', 'width', 'height'] as const).every((side) => one[side] === other?.[side]);
