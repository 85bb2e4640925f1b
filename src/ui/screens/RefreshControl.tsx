import { useContext, useState } from 'react';
import { RefreshControl as NativeRefreshControl, type RefreshControlProps } from 'react-native';
import { IsInFront } from './isInFront';

/**
 * Loads a page anew when the customer pulls it down. An iPhone can only put the spinner away while the page is in sight, so
 * whoever leaves that sooner finds it without.
 */
export function RefreshControl({ refreshing, ...props }: RefreshControlProps) {
  const isInFront = useContext(IsInFront);
  const [hasLeft, setHasLeft] = useState(false);
  const isPutAway = refreshing && (hasLeft || !isInFront);
  if (hasLeft !== isPutAway) setHasLeft(isPutAway);
  return <NativeRefreshControl {...props} refreshing={refreshing && !isPutAway} />;
}
