/*
 * Holds the starting records of the community that the routes answer from: categories, books,
 * questions, answers and comments, with small builders for the fields that repeat. The lists are
 * module state which the routes change in place, so what one call writes, later calls see for as
 * long as the module stays loaded. They build on each other in order: questions take their
 * creators from the members, and answers look up their question and take a book.
 */
import type { RawAnswer } from '../../records/answer';
import type { CommunityBook } from '../../records/book';
import type { RawCategory } from '../../records/category';
import type { RawComment } from '../../records/comment';
import type { Id } from '../../records/ids';
import type { RawQuestion } from '../../records/question';
import { members } from './members';

const category = (_id: number, name: string, themeColor: string): RawCategory => ({
  _id,
  name,
  customAttributes: { themeColor },
});

export const categories = [
  category(3, 'Mystery & Crime', '7a2e3f'),
  category(7, 'Classics', '346250'),
  category(12, 'Science Fiction & Fantasy', '3d4f8a'),
  category(15, 'Young Readers', 'a65a1f'),
];

/** Those that the customer has joined. */
export const joined = new Set<Id>([7]);

const book = (ean: string, workId: string, name: string, author: string): CommunityBook => ({
  ean,
  workId,
  name,
  authors: { contributors: [{ name: author }], directors: [], cast: [], narrators: [] },
  skuType: 'Book',
  availabilityStatus: 1000,
});

export const books = [
  book('9780000120403', '1204', 'The Hound of the Baskervilles', 'Arthur Conan Doyle'),
  book('9780000120601', '1206', 'The Moonstone', 'Wilkie Collins'),
  book('9780000120502', '1205', 'The Murder of Roger Ackroyd', 'Agatha Christie'),
  book('9780000110206', '1102', 'Jane Eyre', 'Charlotte Brontë'),
  book('9780000140500', '1405', 'Frankenstein', 'Mary Shelley'),
];

/**
 * Gives the member's own record, not a copy, so a change to the customer's preferences shows in
 * whatever they have written. An unknown uid gets a bare record with just that uid.
 */
export const by = (wanted: unknown) => members.find(({ uid }) => uid === wanted) ?? { uid: String(wanted) };

export type Asked = RawQuestion & { creator: { uid: string }; communityId: Id };

/**
 * The day stays between 10 and 29, so it has two digits for any whole id from 0 up: 41 gives 10 +
 * 1 = 11, and 38 gives 28.
 */
export const question = (_id: Id, communityId: Id, uid: string, title: string): Asked => ({
  _id,
  communityId,
  creator: by(uid),
  title,
  creationDate: `2026-12-${10 + (Number(_id) % 20)}T10:00:00Z`,
});

/** The latest first. Mystery has more than one page of them. */
export const questions = [
  question(41, 3, 'ann', 'Which mystery kept you up past midnight?'),
  question(40, 3, 'me', 'A detective who is kinder than Holmes?'),
  question(39, 3, 'ben', 'Something for a train ride through the fog?'),
  question(38, 12, 'cara', 'Where do I begin with science fiction?'),
  ...[
    'an island',
    'a hotel',
    'a vicarage',
    'a theatre',
    'a lighthouse',
    'a school',
    'a ship',
    'a library',
    'a village',
  ].map((place, index) => question(30 - index, 3, 'dev', `The best murder in ${place}?`)),
];

export type Given = RawAnswer & { creator: { uid: string } };

export const answer = (
  _id: Id,
  questionId: Id,
  uid: string,
  product: CommunityBook,
  agreeing: string[] = [],
): Given => {
  // The question has to be in the list already. For an unknown id `find` gives undefined, the cast
  // hides that from the type checker, and taking it apart throws.
  const { communityId, title } = questions.find((asked) => asked._id === questionId) as Asked;
  return {
    _id,
    community: { _id: communityId },
    question: { _id: questionId, title },
    title: product.name,
    creator: by(uid),
    customAttributes: { product },
    recentAgreedMembers: agreeing.map(by),
    noteCount: { root: agreeing.length },
    creationDate: '2026-12-30T10:00:00Z',
  };
};

/**
 * Taken by position, so the names must follow the order of `books`.
 */
const [hound, moonstone, ackroyd, janeEyre, frankenstein] = books as [
  CommunityBook,
  CommunityBook,
  CommunityBook,
  CommunityBook,
  CommunityBook,
];

/**
 * None has `isAgreedNote` set, so the customer starts out agreeing with nobody.
 */
export const answers = [
  answer(501, 41, 'ben', moonstone, ['cara', 'dev', 'ann']),
  answer(502, 41, 'me', hound, ['ann']),
  answer(503, 39, 'ann', ackroyd),
  answer(504, 38, 'dev', frankenstein, ['ben']),
  answer(505, 41, 'cara', janeEyre),
];

export type Said = RawComment & { creator: { uid: string } };

export const comments: Said[] = [
  {
    _id: 901,
    answerId: 501,
    creator: by('ann'),
    text: 'The butler reads Robinson Crusoe. I adore him.',
    childCount: 1,
  },
  { _id: 902, answerId: 501, parentId: 901, creator: by('ben'), text: 'So does everybody.' },
];
