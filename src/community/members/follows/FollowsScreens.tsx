/*
 * Makes two screens, one for whom a member follows and one for who follows them, out of a single
 * FollowsScreen. Each passes its loaders, its selector and its texts. FollowsScreen takes the uid
 * from the route, lets usePages drive the loading and hands the result, together with the ids from
 * the store, to MembersList.
 */
import { useSelector } from 'react-redux';
import { storeBackDoor } from '#/core/store/backDoor';
import type { RootState } from '#/core/store/rootState';
import { Routes } from '#/navigation/routes';
import { useParams } from '#/navigation/useParams';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { HeaderBodyText } from '#/ui/sections/HeaderBodyText';
import { usePages } from '../../lists/usePages';
import { MembersList } from '../MembersList';
import { getUserFollowersListSelector, getUserFollowingListSelector } from '../selectors';
import {
  fetchMoreUserFollowersAction,
  fetchMoreUserFollowingAction,
  fetchUserFollowersAction,
  fetchUserFollowingAction,
} from './follows';

/**
 * Both routes carry the same parameter, so the type of either fits both screens.
 */
declare module '#/navigation/routes' {
  interface RouteParams {
    [Routes.PROFILE__FOLLOWING]: { yarnix_member_uid: string };
    [Routes.PROFILE__FOLLOWERS]: { yarnix_member_uid: string };
  }
}

/** Whom a member follows. */
export const FollowingScreen = () => (
  <FollowsScreen
    first={fetchUserFollowingAction}
    header="Following"
    idsSelector={getUserFollowingListSelector}
    next={fetchMoreUserFollowingAction}
    nothing={{ title: 'Nobody yet', description: 'This member follows no other readers so far.' }}
    what="members"
  />
);

/** Who follows a member. */
export const FollowersScreen = () => (
  <FollowsScreen
    first={fetchUserFollowersAction}
    header="Followers"
    idsSelector={getUserFollowersListSelector}
    next={fetchMoreUserFollowersAction}
    nothing={{ title: 'No followers yet', description: 'No other readers follow this member so far.' }}
    what="followers"
  />
);

type FollowsScreenProps = {
  header: string;
  idsSelector: (state: RootState, member: { uid: string }) => readonly string[];
  /**
   * The loader for the other direction fits this type too, as pageLoader makes them all.
   */
  first: typeof fetchUserFollowersAction;
  next: typeof fetchMoreUserFollowersAction;
  what: string;
  nothing: { title: string; description: string };
};

/**
 * The rest, texts, holds what and nothing, which go on to usePages unchanged.
 */
function FollowsScreen({ header, idsSelector, first, next, ...texts }: FollowsScreenProps) {
  const { yarnix_member_uid: uid } = useParams(Routes.PROFILE__FOLLOWERS);
  const memberIds = useSelector((state: RootState) => idsSelector(state, { uid }));
  const { dispatch } = storeBackDoor;
  // Both arrows return the promise of the dispatch, which gives usePages the outcome of the page.
  const pages = usePages(uid, { first: () => dispatch(first(uid)), next: () => dispatch(next(uid)), ...texts });
  // The header and memberIds come after the spread, so they win over entries of the same name in
  // pages.
  return (
    <ScreenContainer>
      <MembersList {...pages} header={<HeaderBodyText header={header} />} memberIds={memberIds} />
    </ScreenContainer>
  );
}
