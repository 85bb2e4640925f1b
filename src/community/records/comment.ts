import { readList } from '#/core/http/records';
import { type Author, byId, type Id } from './ids';

/** What a reader says of an answer. The replies to it stand within it. */
export type Comment = {
  id: Id;
  answerId: Id;
  /** The category. */
  interestId?: Id;
  creator: Author;
  text: string;
  creationDate?: string;
  /** Who agrees with an answer leaves a comment of this kind. */
  isAgreedNote: boolean;
  likes: number;
  childCount: number;
  childNotes?: Comment[];
  tag?: string;
  featured?: boolean;
};

/** As the reading community sends it. */
export type RawComment = Partial<Omit<Comment, 'id' | 'answerId' | 'likes' | 'childNotes' | 'tag'>> & {
  _id: Id;
  answerId: Id;
  /** A reply has one. */
  parentId?: Id;
  reactions?: { likes?: number };
  childNotes?: RawComment[];
  href?: string;
};

export function normalizeCommentResult(raw: RawComment): Comment {
  const { _id, parentId, reactions, childNotes, href, ...comment } = raw;
  return {
    creator: { uid: '' },
    text: '',
    isAgreedNote: false,
    childCount: 0,
    ...comment,
    id: _id,
    likes: reactions?.likes ?? 0,
    ...(comment.childCount && childNotes && { childNotes: readList(childNotes, normalizeCommentResult) }),
    tag: href,
  };
}

/** Comments by their ids, and apart from them the replies by the comment that they belong to. */
export function normalizeCommentsResult(rawComments?: readonly RawComment[] | null) {
  const childrenNotes: Record<Id, Comment[]> = {};
  const comments = readList(rawComments, (raw) => {
    const comment = normalizeCommentResult(raw);
    if (!raw.parentId) return comment;
    childrenNotes[raw.parentId] = [...(childrenNotes[raw.parentId] ?? []), comment];
  });
  return { comments: byId(comments), childrenNotes };
}
