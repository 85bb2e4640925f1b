import { type PropsWithChildren, useLayoutEffect, useRef, useState } from 'react';
import { declinesWindows } from '#/platform/os';
import { IsInFront, TimeToRest } from './isInFront';

/** How long iOS takes to bring a page to the front, in milliseconds. */
const WAY = 600;

type ScreenAroundProps = PropsWithChildren<{
  isInFront: boolean;
  /** It doesn't move to open: only the way back to it takes time. */
  opensAtRest?: boolean;
}>;

/** Tells what stands on a screen whether the customer sees that, and when modals can open over it. */
export function ScreenAround({ isInFront, opensAtRest = false, children }: ScreenAroundProps) {
  const isNextMoving = useRef(!opensAtRest);
  /** By a clock that nobody sets, or the page would come to rest hours later. */
  const arrival = useRef(0);
  const [timeToRest] = useState(() => () => (declinesWindows ? Math.max(0, arrival.current - performance.now()) : 0));
  // The effects of what stands here ask for it already.
  useLayoutEffect(() => {
    if (isInFront && isNextMoving.current) arrival.current = performance.now() + WAY;
    isNextMoving.current = true;
  }, [isInFront]);
  return (
    <IsInFront value={isInFront}>
      <TimeToRest value={timeToRest}>{children}</TimeToRest>
    </IsInFront>
  );
}
