import type { ReactElement } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { RequestStatus } from '#/core/store/requestStatus';

type ResultStateViewProps = {
  apiStatus: RequestStatus | null;
  /** What was found. */
  dataArray?: readonly unknown[];
  flatList: ReactElement;
  /** Stands in for the list before the first search. */
  initialStateComponent?: ReactElement;
  /** … when nothing was found. */
  noResultsStateComponent?: ReactElement;
  /** … when the search has failed. */
  errorStateComponent?: ReactElement;
  style?: StyleProp<ViewStyle>;
};

/** The list of what a search has found, or what stands in for it. */
export function ResultStateView({ flatList, style, ...search }: ResultStateViewProps) {
  return <View style={[styles.fill, style]}>{substituteIn(search) ?? flatList}</View>;
}

function substituteIn({ apiStatus, dataArray = [], ...panels }: Omit<ResultStateViewProps, 'flatList' | 'style'>) {
  if (apiStatus === RequestStatus.FAILED) return panels.errorStateComponent;
  if (dataArray.length > 0) return undefined;
  if (apiStatus === null) return panels.initialStateComponent;
  return apiStatus === RequestStatus.SUCCESS ? panels.noResultsStateComponent : undefined;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
