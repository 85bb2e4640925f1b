import { complain } from '../native/console';
import { around, isScroller, isShown, isText, isWindow, textOf } from '../native/screen/kinds';
import { INSETS, layOut, type Place, SCREEN } from '../native/screen/layout';
import { allViews, placeOf, type View } from '../native/screen/views';

/** Rounding moves things by less. */
const POINTS = 2;

/** Complains of what a phone puts elsewhere than a browser, what nobody can scroll to, and what scrolls under its clock. */
export function checkLayout() {
  const roots = allViews().filter(({ parent }) => !parent);
  const inBrowser = layOut(roots, 'browser');
  for (const view of allViews().filter(isShown)) {
    if (isMisplaced(view, inBrowser)) {
      complain(
        `${nameOf(view)} is ${textOfPlace(placeOf(view))}, and in a browser ${textOfPlace(inBrowser.get(view.tag))}`,
      );
    }
    if (isOutOfReach(view)) complain(`Nobody can scroll to ${nameOf(view)}`);
    if (isScroller(view) && (placeOf(view)?.pageY ?? 0) < INSETS.top) complain(`${nameOf(view)} runs under the clock`);
  }
}

/**
 * React Native's old faults: what grows takes all the room there is, and what is absolute counts from within the padding
 * around it. Other differences are none: where a text has too little room, a phone breaks it as a browser does.
 */
function isMisplaced(view: View, inBrowser: Map<number, Place>) {
  const { parent, props } = view;
  if (!parent) return false;
  const excess = (one: View, side: keyof Place) => (placeOf(one)?.[side] ?? 0) - (inBrowser.get(one.tag)?.[side] ?? 0);
  if (props.position === 'absolute') {
    const differs = (['x', 'y', 'width'] as const).some((side) => Math.abs(excess(view, side)) > POINTS);
    return differs && Math.abs(excess(parent, 'width')) <= POINTS && Math.abs(excess(parent, 'height')) <= POINTS;
  }
  const grows = Number(props.flexGrow ?? props.flex ?? 0) > 0;
  return grows && excess(view, /^row/.test(String(parent.props.flexDirection)) ? 'width' : 'height') > POINTS;
}

/** Whether a text or a button is beyond what scrolls around it, or else beyond the screen. */
function isOutOfReach(view: View) {
  if (!isText(view) && !isScroller(view) && !view.props.accessible) return false;
  const scrolled = around(view).findLast((one) => isWindow(one) || (one.parent && isScroller(one.parent)));
  const area = (scrolled && placeOf(scrolled)) ?? { pageX: 0, pageY: 0, ...SCREEN };
  const place = placeOf(view);
  if (!place) return false;
  return (
    place.pageX < area.pageX - POINTS ||
    place.pageY < area.pageY - POINTS ||
    place.pageX + place.width > area.pageX + area.width + POINTS ||
    place.pageY + place.height > area.pageY + area.height + POINTS
  );
}

function nameOf(view: View) {
  const named = [...around(view), view].findLast(({ props }) => props.testID);
  return `${view.name} "${textOf(view).slice(0, 40)}" in ${named?.props.testID}`;
}

const textOfPlace = (place?: Place) =>
  place && `${Math.round(place.width)} × ${Math.round(place.height)} at ${Math.round(place.x)}, ${Math.round(place.y)}`;
