/*
 * Answers the calls about members, whom they follow and what the customer likes or follows.
 * Follows are pairs of uids in one list, and both directions as well as the counts are read from
 * it, so there is no second list to keep in step. The customer is the first member, and the calls
 * that write do so on their behalf. Changes stay for as long as the module is loaded.
 */
import type { RawMember } from '../../records/member';
import { type Call, pageOf, type Routes } from './routes';

type Known = RawMember & { uid: string };

const reader = (uid: string, name: string, description = ''): Known => ({ uid, name, description });

/** Enough of them to fill more than two pages. */
const admirers = Array.from({ length: 45 }, (_, index) => reader(`reader${index + 1}`, `Reader ${index + 1}`));

export const members: Known[] = [
  reader('me', 'Robin', 'I read on trains.'),
  reader('ann', 'Ann of the Attic', 'Gothic novels, mostly at night.'),
  reader('ben', 'Ben'),
  reader('cara', 'Cara Lindqvist'),
  reader('dev', 'Dev'),
  ...admirers,
];

/**
 * The record in the list itself, not a copy, so preferences written to it show in `GET members`,
 * too. The customer must stay first.
 */
const me = members[0] as Known;

const follows = [
  ...admirers.map(({ uid }) => ({ follower: uid, followed: 'ann' })),
  { follower: 'me', followed: 'ben' },
  { follower: 'ann', followed: 'cara' },
];

const isMine = (uid?: string) => (follow: (typeof follows)[number]) =>
  follow.follower === me.uid && follow.followed === uid;

/** What else the customer likes and follows: the community's number for the kind, and the id. */
const relations: { type: number; entity: string }[] = [];

/**
 * The kind is fixed when the routes are made, the id comes with the call. Repeats aren't merged:
 * two likes make two entries, and `unrelate` takes away one at a time.
 */
const relate =
  (type: number) =>
  ({ ids: [entity = ''] }: Call) => {
    relations.push({ type, entity });
    return {};
  };

const unrelate =
  (type: number) =>
  ({ ids: [entity] }: Call) => {
    const position = relations.findIndex((relation) => relation.type === type && relation.entity === entity);
    return position < 0 ? undefined : relations.splice(position, 1);
  };

/**
 * Counts are worked out at each call and put on a copy, so a new follow shows at once. At the
 * start Ann has 45 followers and follows one member. An unknown member stays undefined.
 */
const shown = (member?: Known): RawMember | undefined =>
  member && {
    ...member,
    followerCount: follows.filter(({ followed }) => followed === member.uid).length,
    followingCount: follows.filter(({ follower }) => follower === member.uid).length,
  };

const find = (wanted?: string) => shown(members.find(({ uid }) => uid === wanted));

/** Members, whom they follow, and what the customer tells of themselves. */
export const memberRoutes: Routes = {
  'GET me': () => shown(me),
  'GET me/preferences': () => me,
  'POST me/preferences': ({ data }) => Object.assign(me, data),

  'GET members': ({ params }) => String(params.uids).split(',').map(find),
  'GET members/:uid': ({ ids: [uid] }) => find(uid),
  'GET members/:uid/followers': ({ ids: [uid], params }) =>
    pageOf(
      follows.filter(({ followed }) => followed === uid).map(({ follower }) => find(follower)),
      params,
    ),
  'GET members/:uid/following': ({ ids: [uid], params }) =>
    pageOf(
      follows.filter(({ follower }) => follower === uid).map(({ followed }) => find(followed)),
      params,
    ),
  'POST members/:uid/follow': ({ ids: [uid = ''] }) => {
    follows.push({ follower: me.uid, followed: uid });
    return {};
  },
  'POST members/:uid/unfollow': ({ ids: [uid] }) => {
    // Takes away one follow, the first that fits. When there is none, undefined makes the reply a
    // 404.
    const position = follows.findIndex(isMine(uid));
    return position < 0 ? undefined : follows.splice(position, 1);
  },

  'GET members/:uid/relations': ({ ids: [uid] }) => ({
    data: [
      ...follows.flatMap(({ follower, followed }) => (follower === uid ? { type: 3, entity: followed } : [])),
      ...relations,
    ],
  }),
  'POST notes/:id/reaction/like': relate(6),
  'DELETE notes/:id/reaction/like': unrelate(6),
  'POST questions/:id/follow': relate(9),
  'DELETE questions/:id/follow': unrelate(9),
  'POST answers/:id/follow': relate(10),
  'DELETE answers/:id/follow': unrelate(10),
};
