import type { Id } from './ids';

export const myPostType = { QUESTION: 'questions', ANSWER: 'answers', AGREEDANSWER: 'agreedanswers' } as const;

/** Something that a member has asked, answered or agreed with. */
export type MemberPost = {
  type: (typeof myPostType)[keyof typeof myPostType];
  /** The question or the answer. */
  referenceId: Id;
  creationDate?: string;
};
