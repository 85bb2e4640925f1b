/*
 * Shows whether the customer follows a member and switches it on a press. The look and label come
 * from the store, so they change when toggleFollowUserAction records the change there, not at the
 * press itself. For a guest, the press stores the current screen as the place to return to and
 * sends nothing to the community. A problem ends as a toast, and the button keeps its former
 * state.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { storeBackDoor } from '#/core/store/backDoor';
import type { RootState } from '#/core/store/rootState';
import { useCustomer } from '#/customer/customer';
import { checkIsUserLoggedOutToBreakAction } from '#/navigation/globalModals';
import { setRouteToRedirectPostLoginAction } from '#/navigation/postLoginRedirect';
import type { Destination } from '#/navigation/routes';
import { Button } from '#/ui/buttons/Button';
import { useBusy } from '#/ui/buttons/useBusy';
import { theme } from '#/ui/theme/theme';
import { useToast } from '#/ui/toasts/ToastHost';
import { showErrorToast } from '#/ui/toasts/toasts';
import { isMyFollowerUserSelector, memberNameSelector } from '../selectors';
import { toggleFollowUserAction } from './toggles';

/** Follows a member, or stops. Nobody follows themselves. A guest signs in first, and comes back to this screen. */
export function FollowButton({ uid, style }: { uid: string; style?: StyleProp<ViewStyle> }) {
  const dispatch = useDispatch<typeof storeBackDoor.dispatch>();
  const isFollowing = useSelector((state: RootState) => isMyFollowerUserSelector(state, { uid }));
  const name = useSelector((state: RootState) => memberNameSelector(state, { uid }));
  // An id counts only beside a profile, so a guest is never taken for the member and still sees
  // the button.
  const isMe = useCustomer(({ atgProfile, user }) => atgProfile !== undefined && user.pId === uid);
  // The context gives undefined outside a screen, where useRoute would throw; hence the `?.`
  // further down.
  const screen = useContext(NavigationRouteContext);
  const toast = useToast();
  const { isBusy, run } = useBusy();
  // Must stay below the hooks: React needs the same hooks in the same order on every render, also
  // when isMe changes.
  if (isMe) return null;

  async function toggle() {
    // A truthy answer means a guest, and the return below keeps the toggle from being sent.
    if (dispatch(checkIsUserLoggedOutToBreakAction())) {
      const destination = { route: screen?.name, params: screen?.params } as Destination;
      dispatch(setRouteToRedirectPostLoginAction(destination));
      return;
    }
    const problem = await dispatch(toggleFollowUserAction(uid));
    // Undefined means that it went well, and then the changed label is the only sign.
    if (problem) showErrorToast(problem, toast);
  }

  // Read out together with the member's name, so that the buttons in a list of members can be told
  // apart.
  const label = isFollowing ? 'Following' : 'Follow';
  return (
    <Button
      accessibilityLabel={`${label} ${name}`}
      onPress={() => run(toggle)}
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

/**
 * The fixed width gives both labels a button of the same size. A `style` from outside comes last
 * and can override it.
 */
const styles = StyleSheet.create({
  button: { width: 101, height: 24, padding: 0, paddingHorizontal: 0, paddingVertical: 0 },
  following: { borderColor: secondaryBlue },
  followingText: { color: secondaryBlue },
  notYet: { backgroundColor: secondaryBlue },
});
