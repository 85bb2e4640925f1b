import { useIsFocused } from '@react-navigation/native';
import { type RefObject, useEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';
import { turnScreenReaderTo } from '#/platform/screenReader';
import { isTyping } from '#/platform/typing';
import { lastPressed, notePress } from '#/ui/buttons/lastPress';
import { outermostLine } from '#/ui/overlays/modalLine';

// Of a new page, most navigators tell a phone's screen reader nothing: it stays where the pressed button was. So it is led
// there, once the page has come to rest.

/** What stands first on the page in front. */
let start: RefObject<HostInstance | null> | undefined;

/** Leads to the page that has come to the front, until that has happened. */
let arrive: (() => void) | undefined;

/** The customer has pressed a tab, and stays there while its page opens. */
let isStaying = false;

export function stayAtTabs() {
  isStaying = true;
}

/** A reference for what stands first on a page: somebody who listens begins there. */
export function usePageStart() {
  const view = useRef<HostInstance>(null);
  const isInFront = useIsFocused();
  useEffect(() => {
    if (!isInFront) return;
    start = view;
    return () => {
      if (start === view) start = undefined;
    };
  }, [isInFront]);
  return view;
}

export type Navigator = { addListener: (event: 'transitionEnd', listener: () => void) => () => void };

type ArrivingPage = {
  navigator: Navigator;
  /** The phone leads its screen reader by itself. */
  isToldByPhone?: boolean;
};

/** For each page of a navigator. Whoever comes back to it is led to what they had pressed there. */
export function useArrival({ navigator, isToldByPhone = false }: ArrivingPage) {
  const isInFront = useIsFocused();
  const place = useRef<HostInstance>(undefined);
  useEffect(() => {
    if (!isInFront) return;
    arrive = () => leadTo(place.current?.isConnected ? place.current : start?.current);
    return () => {
      place.current = lastPressed();
    };
  }, [isInFront]);

  // From any page: a card that closes tells of itself alone, not of the one that comes to the front by it.
  useEffect(
    () => (isToldByPhone ? undefined : navigator.addListener('transitionEnd', endArrival)),
    [navigator, isToldByPhone],
  );
}

function endArrival() {
  if (!isStaying) arrive?.();
  arrive = undefined;
  isStaying = false;
  notePress();
}

/** Nobody is taken away from what they type, or from a sheet. */
function leadTo(view: HostInstance | null | undefined) {
  if (view && !isTyping() && outermostLine.isEmpty()) turnScreenReaderTo(view);
}
