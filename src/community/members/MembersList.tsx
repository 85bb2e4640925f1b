import type { ReactElement, ReactNode } from 'react';
import { FlatList, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '#/core/store/rootState';
import { LoadingIndicator } from '#/ui/screens/LoadingIndicator';
import { Placeholder, PlaceholderBlock } from '#/ui/screens/Placeholder';
import { RefreshControl } from '#/ui/screens/RefreshControl';
import { theme } from '#/ui/theme/theme';
import { FollowButton } from './follows/FollowButton';
import { MemberName } from './MemberName';
import { memberSelector } from './selectors';

type MembersListProps = {
  memberIds: readonly string[];
  fetching?: boolean;
  /** Pulling down calls it. */
  onRefresh?: () => void;
  isRefreshing?: boolean;
  onEndReached?: () => void;
  /** Stands above the first member. */
  header?: ReactElement;
  /** Says above them that they couldn't be loaded anew. */
  notice?: ReactNode;
  /** Stands below the last one. */
  footer?: ReactElement;
  /** Nothing has come of them yet. */
  isBeginning?: boolean;
  /** Stands where the members would be. */
  empty?: ReactElement;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

/** Members of the reading community, one below the other. */
export const MembersList = (props: MembersListProps) => (
  <FlatList
    contentContainerStyle={[styles.list, props.contentContainerStyle]}
    data={props.memberIds}
    keyboardShouldPersistTaps="handled"
    keyExtractor={(id) => id}
    ListEmptyComponent={props.isBeginning ? MemberOutlines : props.empty}
    ListFooterComponent={props.footer ?? <LoadingIndicator isLoading={props.fetching ?? false} />}
    ListHeaderComponent={
      props.header && (
        <>
          {props.header}
          {props.memberIds.length > 0 && props.notice}
        </>
      )
    }
    onEndReached={props.onEndReached}
    refreshControl={
      props.onRefresh && <RefreshControl onRefresh={props.onRefresh} refreshing={props.isRefreshing ?? false} />
    }
    renderItem={({ item }) => <Item memberId={item} />}
  />
);

/** Somebody unknown takes no room. */
function Item({ memberId }: { memberId: string }) {
  const { profile } = useSelector((state: RootState) => memberSelector(state, { id: memberId }));
  if (!profile) return null;
  return (
    <View style={styles.member}>
      <MemberName name={profile.name} size="xlg" style={styles.name} uid={memberId} />
      <FollowButton uid={memberId} />
    </View>
  );
}

/** Holds the place of members who are still to come. */
const MemberOutlines = () => (
  <Placeholder style={styles.outlines}>
    {(['35%', '25%', '40%', '30%'] as const).map((width) => (
      <View key={width} style={styles.member}>
        <PlaceholderBlock height={48} radius={24} width={48} />
        <PlaceholderBlock height={16} width={width} />
      </View>
    ))}
  </Placeholder>
);

const { spacing } = theme;

const styles = StyleSheet.create({
  list: { flexGrow: 1, gap: spacing(2), padding: spacing(2) },
  member: { flexDirection: 'row', alignItems: 'center', gap: spacing(2) },
  name: { flex: 1 },
  outlines: { gap: spacing(2) },
});
