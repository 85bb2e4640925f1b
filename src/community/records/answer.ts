/*
 * Turns the answers that the reading community sends into the app's own records and lookup tables.
 * `normalizeAnswerData` flattens a single answer; `answersWithOwnBook` runs it over a list and
 * keeps only the first answer for each ean. The two list functions build their results from what
 * is left, so they can rely on every answer having a book.
 */
import type { BookModel } from '#/catalog/bookModel';
import { readList } from '#/core/http/records';
import { Logger } from '#/core/log/logger';
import { type CommunityBook, normalizeBook } from './book';
import { type Author, byId, type Id } from './ids';
import { type MemberPost, myPostType } from './memberPost';

/** Recommends one book for one question. */
export type Answer = {
  id: Id;
  communityId: Id;
  questionId: Id;
  /** What was asked. */
  question?: string;
  title?: string;
  /** `root` counts the members who agree. */
  noteCount?: { root?: number };
  creator: Author;
  creationDate?: string;
  activeDate?: string;
  product?: CommunityBook;
  tag?: string;
  type?: string;
  earliestNoteIds?: Id[];
  earliestNotes?: unknown[];
  recentAgreedMembers?: Author[];
  agreedCount?: number;
  /** The customer agrees. */
  isAgreed: boolean;
};

/**
 * These are left out of the raw type because they arrive under another name or in another shape,
 * such as `_id` for `id` or `community._id` for `communityId`.
 */
type NamedOtherwise = 'id' | 'communityId' | 'questionId' | 'question' | 'product' | 'tag' | 'isAgreed';

/** As the reading community sends it. */
export type RawAnswer = Partial<Omit<Answer, NamedOtherwise>> & {
  _id: Id;
  community: { _id: Id };
  question: { _id: Id; title?: string };
  customAttributes?: { product?: CommunityBook };
  href?: string;
  isAgreedNote?: boolean;
};

/**
 * Needs `community` and `question` to be there, as reading their `_id` would throw otherwise.
 */
export function normalizeAnswerData(raw: RawAnswer): Answer {
  // Takes out what is renamed below, so that the rest can be copied as it is without leaving raw
  // names in the record.
  const { _id, community, question, customAttributes, href, isAgreedNote, ...answer } = raw;
  // The order matters: the empty creator comes before the copied fields and so gives way to one
  // that was sent, while the fields after them always win.
  return {
    creator: { uid: '' },
    ...answer,
    id: _id,
    communityId: community._id,
    questionId: question._id,
    question: question.title,
    product: customAttributes?.product,
    tag: href,
    isAgreed: Boolean(isAgreedNote),
  };
}

type BookAnswer = Answer & { product: CommunityBook };

/** Each book once: with the first answer that recommends it. */
function answersWithOwnBook(
  rawAnswers: readonly RawAnswer[] | null | undefined,
  why: { hasNoBook?: (id: Id) => string; repeats: (id: Id, ean: string) => string },
) {
  // Made anew for each call, so repeats are noticed within one list but not between two. Of
  // answers a, b and c with eans 1, 1 and 2, a and c stay.
  const eans = new Set<string>();
  return readList(rawAnswers, (raw): BookAnswer | undefined => {
    const { product, ...answer } = normalizeAnswerData(raw);
    if (product && !eans.has(product.ean)) {
      eans.add(product.ean);
      return { ...answer, product };
    }
    // Without `hasNoBook` there is no reason to log, and an answer without a book is skipped in
    // silence.
    const reason = product ? why.repeats(answer.id, product.ean) : why.hasNoBook?.(answer.id);
    if (reason) Logger.getInstance().info(reason);
  });
}

export function normalizeAnswersData(rawAnswers?: readonly RawAnswer[] | null) {
  const answers = answersWithOwnBook(rawAnswers, {
    hasNoBook: (id) =>
      `normalizeAnswersData - answer ${id} does not contain a product, and can't be interprered. Skipping.`,
    repeats: (id, ean) => `normalizeAnswersData - answer ${id} repeats the answer of ean ${ean}. Skipping`,
  });
  // `questionIds` runs parallel to the kept answers and isn't made unique: two books recommended
  // for question 39 name it twice.
  return {
    answers: byId(answers),
    questionIds: answers.map(({ questionId }) => String(questionId)),
    myAnswers: answers.map(
      ({ id, creationDate }): MemberPost => ({ type: myPostType.ANSWER, referenceId: id, creationDate }),
    ),
  };
}

/** The books that one question was answered with. */
export function normalizeBookAnswerResult(rawAnswers?: readonly RawAnswer[] | null) {
  const answers = answersWithOwnBook(rawAnswers, {
    repeats: (id, ean) => `normalizeBookAnswerResult - answer ${id} ignored, as it repeats the answer of ean ${ean}`,
  });
  // No ean occurs twice here, so `bookToAnswer` leads from each book to exactly one answer and
  // loses none.
  return {
    eans: answers.map(({ product }) => product.ean),
    booksList: booksOf(answers),
    bookToAnswer: Object.fromEntries(answers.map(({ id, product }): [string, Id] => [product.ean, id])),
    answers: byId(answers),
  };
}

export const booksOf = (answers: readonly BookAnswer[]): Record<string, BookModel> =>
  Object.fromEntries(answers.map(({ product }) => [product.ean, normalizeBook(product)]));
