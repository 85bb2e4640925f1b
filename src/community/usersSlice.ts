import { makeReducer } from '#/core/store/makeReducer';

declare module '#/core/store/rootState' {
  interface RootState {
    users: Record<string, CommunityMember>;
  }
}

type CommunityMember = {
  profile?: { name: string };
  community?: { favoriteCategories: string[] };
  nodeProfile?: object;
};

/** The members of the reading community by id. */
export const _users = makeReducer<Record<string, CommunityMember>>({});
