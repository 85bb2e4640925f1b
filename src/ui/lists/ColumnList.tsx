import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { memo, type PropsWithChildren, useLayoutEffect, useRef, useState } from 'react';

/**
 * A `FlashList` whose items may stand in rows or side by side. Another number of columns is another list: it begins at the
 * item where the customer was.
 */
export function ColumnList<Item>({ numColumns = 1, ...props }: FlashListProps<Item>) {
  const list = useRef<FlashListRef<Item>>(null);
  const [place, setPlace] = useState({ numColumns, start: 0 });

  const isChanging = place.numColumns !== numColumns;
  useLayoutEffect(() => {
    if (isChanging) setPlace({ numColumns, start: list.current ? firstInSight(list.current) : 0 });
  }, [isChanging, numColumns]);

  return (
    <FormerList isWanted={isChanging}>
      <FlashList
        {...props}
        initialScrollIndex={place.start || undefined}
        key={numColumns}
        numColumns={numColumns}
        ref={list}
      />
    </FormerList>
  );
}

/** The former list stays until it has told where the customer is. */
const FormerList = memo(
  ({ children }: PropsWithChildren<{ isWanted: boolean }>) => children,
  (_, next) => next.isWanted,
);

/** The first item that is in sight for the most part. */
function firstInSight<Item>(list: FlashListRef<Item>) {
  const edge = list.getAbsoluteLastScrollOffset() - list.getFirstItemOffset();
  const { startIndex, endIndex } = list.computeVisibleIndices();
  // An empty list begins at -1.
  for (let index = Math.max(0, startIndex); index <= endIndex; index++) {
    const item = list.getLayout(index);
    if (item && item.y + item.height / 2 > edge) return index;
  }
  return 0;
}
