import { readList } from '#/core/http/records';
import { getProfilePhotoUrl } from './profilePhoto';

/** A member of the reading community, as lists and searches show them. */
export type Member = {
  uid?: string;
  name?: string;
  /** What they say about themselves. Only their own profile tells. */
  bio?: string;
  followerCount: number;
  followingCount: number;
  agreedAnswerCount: number;
  createdQuestionCount: number;
  image: string;
};

/** A member by themselves. */
export type MemberProfile = Required<Member>;

/** What the community sends. Any field may be missing. */
export type RawMember = Partial<Omit<Member, 'bio' | 'image'>> & { description?: string };

export const normalizeMemberData = ({ uid, name, ...counts }: RawMember): Member => ({
  name,
  uid,
  followingCount: counts.followingCount || 0,
  followerCount: counts.followerCount || 0,
  agreedAnswerCount: counts.agreedAnswerCount || 0,
  createdQuestionCount: counts.createdQuestionCount || 0,
  image: getProfilePhotoUrl(uid),
});

export function normalizeMyProfileData(member: RawMember): MemberProfile {
  const { uid = '', name = '', description: bio = '' } = member;
  return { ...normalizeMemberData(member), uid, name, bio };
}

export type MembersById = Record<string, Member>;

/** Members by their ids, and the ids in the order of the reply. Who has none is left out. */
export function normalizeMembers(members: readonly RawMember[] | null) {
  const known = readList(members, (member) =>
    member.uid ? ([member.uid, normalizeMemberData(member)] as const) : null,
  );
  return { members: Object.fromEntries(known) satisfies MembersById, ids: known.map(([uid]) => uid) };
}

export const normalizeFetchMembersResponseData = (members: readonly RawMember[] | null) =>
  normalizeMembers(members).members;
