import { AccessibilityInfo, type HostInstance, type ScrollViewInstance } from 'react-native';

const ROOM_ABOVE = 24;

/** Brings a view into sight within the scrolling view around it, and turns a screen reader to it. */
export function turnTo(view: HostInstance, area: ScrollViewInstance | null) {
  const frame = area?.getNativeScrollRef();
  frame?.measureInWindow((_x, top, _width, height) =>
    view.measureInWindow((_viewX, viewTop, _viewWidth, viewHeight) => {
      const isInSight = viewTop >= top && viewTop + viewHeight <= top + height;
      if (!isInSight) view.measureLayout(frame, (_left, y) => area?.scrollTo({ y: Math.max(0, y - ROOM_ABOVE) }));
    }),
  );
  AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
}
