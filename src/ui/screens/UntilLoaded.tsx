import type { ComponentProps } from 'react';
import { LoadFailure } from './LoadFailure';
import { LoadingIndicator } from './LoadingIndicator';

type UntilLoadedProps = ComponentProps<typeof LoadFailure> & {
  /** As a `Load` has it: undefined while it is on its way, null when it can't be had. */
  data: unknown;
};

/** Stands in place of what a page loads until that is there: a spinner, or a `LoadFailure`. */
export function UntilLoaded({ data, ...failure }: UntilLoadedProps) {
  if (data === undefined) return <LoadingIndicator isLoading />;
  return data === null && <LoadFailure {...failure} />;
}
