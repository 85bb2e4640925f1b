import type { ReactElement } from 'react';
import type { ActionFunction } from '#/core/store/actions';
import { storeBackDoor } from '#/core/store/backDoor';
import { LoadFailure } from '#/ui/screens/LoadFailure';
import { LoadingIndicator } from '#/ui/screens/LoadingIndicator';
import { useLoaded } from '#/ui/screens/useLoaded';
import { CommunityClosed } from '../../CommunityNotice';
import type { PageResult } from '../../pageResult';

type KnownProps<Value> = {
  /** What the page can't do without; null until the community has told. */
  value: Value | null;
  load: () => ActionFunction<Promise<PageResult>>;
  /** Says that it couldn't be loaded. */
  failure: string;
  children: (value: Value) => ReactElement;
};

/** A page about something that the community knows. It shows once the app knows it, too. */
export function Known<Value>({ value, load, failure, children }: KnownProps<Value>) {
  const { data: result, retry } = useLoaded('', async () => {
    const loaded = await storeBackDoor.dispatch(load());
    return loaded === 'failed' ? null : loaded;
  });
  if (value !== null) return children(value);
  if (result === undefined) return <LoadingIndicator isLoading />;
  return result === null ? <LoadFailure onRetry={retry} title={failure} /> : <CommunityClosed />;
}
