import { type RefObject, useEffect } from 'react';
import { View, type ViewInstance, type ViewProps } from 'react-native';
import { placeRow } from './readingOrder';

type ListCellProps = ViewProps & { index: number; ref: RefObject<ViewInstance | null> };

export function ListCell({ index, ref, onLayout, ...props }: ListCellProps) {
  useEffect(() => {
    const row = ref.current;
    if (row instanceof HTMLElement) placeRow(row, index);
  }, [index, ref]);
  return (
    <View
      {...props}
      // A row is measured a moment after it has changed. When the page has been covered by then, the browser finds nothing.
      onLayout={(event) => event.nativeEvent.layout.width > 0 && onLayout?.(event)}
      ref={ref}
    />
  );
}
