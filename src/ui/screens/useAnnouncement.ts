import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { announce } from '#/platform/screenReader';
import { IsInFront } from './isInFront';

/** Has a screen reader say each new text, once. A page that another one covers waits until the customer is back. */
export function useAnnouncement(text: string, spokenInstead?: string) {
  const isInFront = useContext(IsInFront);
  const said = useRef('');
  const speak = useEffectEvent(() => announce(spokenInstead ?? text));
  useEffect(() => {
    if (!isInFront || text === said.current) return;
    said.current = text;
    if (text) speak();
  }, [text, isInFront]);
}
