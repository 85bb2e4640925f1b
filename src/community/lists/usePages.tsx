import { useRef, useState } from 'react';
import { useBusy } from '#/ui/buttons/useBusy';
import { LoadFailure } from '#/ui/screens/LoadFailure';
import { LoadingIndicator } from '#/ui/screens/LoadingIndicator';
import { useLoaded } from '#/ui/screens/useLoaded';
import type { PageResult } from '../client/pageResult';
import { CommunityClosed, CommunityNotice } from './CommunityNotice';

type Pages = {
  /** Loads the list anew. */
  first: () => Promise<PageResult | undefined>;
  /** Loads what follows, if anything does. Some lists come as a whole. */
  next?: () => Promise<PageResult | undefined>;
  /** What the list holds: "followers". */
  what: string;
  /** What to say of a list that holds nothing. */
  nothing: { title: string; description: string };
  /** Loads anew what else stands on the page. */
  refreshRest?: () => void;
};

/**
 * Loads a list of the reading community page by page, and tells how that stands. What has come is in the store. `key` names
 * the list.
 */
export function usePages(key: string, { first, next, what, nothing, refreshRest }: Pages) {
  const { isBusy: isLoadingMore, run } = useBusy();
  const [isStuck, setIsStuck] = useState(false);
  /** The list of which more than the first page stands: whoever comes back to it keeps their place. */
  const longList = useRef<string>(undefined);
  const beginning = useLoaded(key, async () => {
    if (longList.current === key) return 'loaded';
    setIsStuck(false);
    // Who isn't known in the community can't be asked about.
    const result = (await first()) ?? 'closed';
    return result === 'failed' ? null : result;
  });
  const loadMore = () =>
    run(async () => {
      const result = await next?.();
      if (result === 'loaded') longList.current = key;
      setIsStuck(result === 'failed');
    });

  function refresh() {
    if (beginning.status === 'loading') return;
    longList.current = undefined;
    refreshRest?.();
    beginning.retry();
  }

  function standing() {
    if (beginning.data === undefined) return <LoadingIndicator isLoading />;
    if (beginning.data === null) return <LoadFailure onRetry={refresh} title={`The ${what} couldn't be loaded.`} />;
    return beginning.data === 'closed' ? <CommunityClosed /> : <CommunityNotice {...nothing} />;
  }

  return {
    isBeginning: beginning.data === undefined,
    isRefreshing: beginning.status === 'loading' && beginning.data !== undefined,
    onRefresh: refresh,
    /** After a failure the customer decides when to go on. */
    onEndReached: () => void (isStuck || loadMore()),
    /** Stands above rows that couldn't be loaded anew. */
    notice: beginning.status === 'failed' && (
      <LoadFailure isSection onRetry={refresh} title={`The latest ${what} couldn't be loaded.`} />
    ),
    /** Stands where the rows would be, as long as there are none. */
    empty: standing(),
    /** Stands below the rows. */
    footer: isStuck ? (
      <LoadFailure isSection onRetry={loadMore} title={`More ${what} couldn't be loaded.`} />
    ) : (
      <LoadingIndicator isLoading={isLoadingMore} />
    ),
  };
}
