import type { ReactElement } from 'react';
import type { ActionFunction } from '#/core/store/actions';
import { storeBackDoor } from '#/core/store/backDoor';
import { LoadFailure } from '#/ui/screens/LoadFailure';
import { LoadingIndicator } from '#/ui/screens/LoadingIndicator';
import { useLoaded } from '#/ui/screens/useLoaded';
import type { PageResult } from '../client/pageResult';
import { CommunityClosed } from '../lists/CommunityNotice';

type KnownProps<Value> = {
  /** What the store has of it. */
  value: Value | null;
  load: () => ActionFunction<Promise<PageResult>>;
  /** Says that it couldn't be loaded. */
  failure: string;
  /** Stands there until then. */
  outlines?: ReactElement;
  children: (value: Value) => ReactElement;
};

/** Shows what the community knows, once it has told how that stands now. */
export function Known<Value>({ value, load, failure, outlines, children }: KnownProps<Value>) {
  const { data: result, retry } = useLoaded('', async () => {
    const loaded = await storeBackDoor.dispatch(load());
    return loaded === 'failed' ? null : loaded;
  });
  if (result === undefined) return outlines ?? <LoadingIndicator isLoading />;
  if (result === 'loaded' && value !== null) return children(value);
  return result === null ? <LoadFailure onRetry={retry} title={failure} /> : <CommunityClosed />;
}
