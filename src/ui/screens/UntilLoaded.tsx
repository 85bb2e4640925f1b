import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { LoadFailure } from './LoadFailure';
import { LoadingIndicator } from './LoadingIndicator';

type UntilLoadedProps = ComponentProps<typeof LoadFailure> & {
  /** As a `Load` has it: undefined while it is on its way, null when it can't be had. */
  data: unknown;
  /** So high is what mostly comes: what stands below keeps its place then. */
  room?: number;
};

/** Stands in place of what a page loads until that is there: a spinner, or a `LoadFailure`. */
export function UntilLoaded({ data, room, ...failure }: UntilLoadedProps) {
  if (data === undefined)
    return <LoadingIndicator isLoading style={room ? [styles.room, { height: room }] : undefined} />;
  return data === null && <LoadFailure {...failure} />;
}

const styles = StyleSheet.create({ room: { justifyContent: 'center', marginTop: 0 } });
