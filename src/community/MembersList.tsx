/*
 * Lists members by their ids and leaves it to each row to look up the name. The ids serve as keys,
 * so each may occur only once in `memberIds`.
 */
import { FlatList, StyleSheet } from 'react-native';
import { LoadingIndicator } from '#/ui/screens/LoadingIndicator';
import { theme } from '#/ui/theme/theme';
import { MemberName } from './MemberName';

/**
 * `fetching` drives the indicator below the last row; without `onEndReached` the list never asks
 * for more.
 */
type MembersListProps = { memberIds: readonly string[]; fetching: boolean; onEndReached?: () => void };

/** Members of the reading community, one below the other. */
export const MembersList = ({ memberIds, fetching, onEndReached }: MembersListProps) => (
  <FlatList
    contentContainerStyle={styles.list}
    data={memberIds}
    keyExtractor={(id) => id}
    ListFooterComponent={<LoadingIndicator isLoading={fetching} />}
    onEndReached={onEndReached}
    renderItem={({ item }) => <MemberName size={48} uid={item} />}
  />
);

const styles = StyleSheet.create({ list: { gap: theme.spacing(2), paddingHorizontal: theme.spacing(2) } });
