/*
 * Shows a small button that follows a member or stops following them. Two selectors supply the
 * current state and the member's name, and a press goes through useMemberAction to
 * toggleFollowUserAction, with a spinner while that is busy. On the customer's own entry nothing
 * is drawn.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '#/core/store/rootState';
import { Button } from '#/ui/buttons/Button';
import { theme } from '#/ui/theme/theme';
import { isMyFollowerUserSelector } from '../../me/selectors';
import { toggleFollowUserAction } from '../../me/toggles';
import { useMemberAction } from '../../me/useMemberAction';
import { useMyCommunityId } from '../../me/useMyCommunityId';
import { memberNameSelector } from '../selectors';

/** Follows a member, or stops. Nobody follows themselves. */
export function FollowButton({ uid, style }: { uid: string; style?: StyleProp<ViewStyle> }) {
  const isFollowing = useSelector((state: RootState) => isMyFollowerUserSelector(state, { uid }));
  const name = useSelector((state: RootState) => memberNameSelector(state, { uid }));
  const { isBusy, press } = useMemberAction(() => toggleFollowUserAction(uid));
  // This hook runs on every render, and the early return comes after the other hooks, so their
  // order stays the same.
  if (useMyCommunityId() === uid) return null;

  // The label is both the caption and the start of what a screen reader says, such as 'Follow
  // Ben'.
  const label = isFollowing ? 'Following' : 'Follow';
  return (
    <Button
      accessibilityLabel={`${label} ${name}`}
      onPress={press}
      showSpinner={isBusy}
      size="small"
      style={[styles.button, isFollowing ? styles.following : styles.notYet, style]}
      textStyle={isFollowing && styles.followingText}
      variant={isFollowing ? 'outlined' : 'contained'}
    >
      {label}
    </Button>
  );
}

const { secondaryBlue } = theme.palette;

const styles = StyleSheet.create({
  button: { width: 101, height: 24, paddingTop: 0, paddingRight: 0, paddingBottom: 0, paddingLeft: 0 },
  following: { borderColor: secondaryBlue },
  followingText: { color: secondaryBlue },
  notYet: { backgroundColor: secondaryBlue },
});
