/*
 * Feeds small hand-made replies to the normalizers and checks the records, ids and log lines that
 * come out. Raw answers are made by one builder, which gives them the same question and community,
 * so that they differ in answer id and ean. The rest covers the defaults and the sorting out: what
 * is left out, what is merged and what stands apart.
 */
import { Logger } from '#/core/log/logger';
import { normalizeAnswersData, normalizeBookAnswerResult, type RawAnswer } from './answer';
import { normalizeBook } from './book';
import { normalizeCategoryData, normalizeCommunitiesCategoriesReponseData } from './category';
import { normalizeCommentResult, normalizeCommentsResult } from './comment';
import { normalizeFeedData } from './feedPage';
import { getProfilePhotoUrl } from './profilePhoto';
import { normalizeQuestionResponseData, normalizeQuestionsReponseData } from './question';

/**
 * Without an ean there is no product, which gives the tests an answer that is left out. The
 * constant nobody may stand below, since it is read when the builder is called and not when it is
 * defined.
 */
const answer = (_id: number, ean?: string): RawAnswer => ({
  _id,
  community: { _id: 3 },
  question: { _id: 7, title: 'What next?' },
  ...(ean && { customAttributes: { product: { ean, name: 'Emma', authors: nobody, skuType: 'Book' } } }),
});
const nobody = { contributors: [], directors: [], cast: [], narrators: [] };

test('each book stands once, under the first answer that recommends it', () => {
  const info = jest.spyOn(Logger.getInstance(), 'info').mockImplementation();
  const raw = [answer(1, 'a'), answer(2), answer(3, 'a'), answer(4, 'b')];

  expect(Object.keys(normalizeAnswersData(raw).answers)).toEqual(['1', '4']);
  // One entry for each answer that is kept, 1 and 4, so the question they share comes twice.
  expect(normalizeAnswersData(raw).questionIds).toEqual(['7', '7']);
  expect(info).toHaveBeenCalledWith(expect.stringContaining('answer 2 does not contain a product'));
  expect(info).toHaveBeenCalledWith('normalizeAnswersData - answer 3 repeats the answer of ean a. Skipping');
  // The exact list of calls further down must not hold what normalizeAnswersData has logged.
  info.mockClear();

  expect(normalizeBookAnswerResult(raw)).toMatchObject({ eans: ['a', 'b'], bookToAnswer: { a: 1, b: 4 } });
  expect(info.mock.calls).toEqual([
    ['normalizeBookAnswerResult - answer 3 ignored, as it repeats the answer of ean a'],
  ]);
});

test('a question names its latest answers once each, and brings them along', () => {
  // Answer 2 is both named and sent, so [1, 2] and [2, 3] make [1, 2, 3]. Answer 1 is named but
  // not sent, and so is missing from the answers.
  const raw = { _id: 7, recentAnswerIds: [1, 2], recentAnswers: [answer(2, 'a'), answer(3, 'b')] };
  expect(normalizeQuestionResponseData(raw).recentAnswerIds).toEqual([1, 2, 3]);
  const { questionIds, answers } = normalizeQuestionsReponseData([raw]);
  expect([questionIds, Object.keys(answers)]).toEqual([['7'], ['2', '3']]);
});

test('a record that can’t be read takes no other with it', () => {
  const broken = { _id: 2 } as RawAnswer;
  expect(Object.keys(normalizeAnswersData([broken, answer(1, 'a')]).answers)).toEqual(['1']);
  expect(normalizeQuestionsReponseData(null).questionIds).toEqual([]);
});

test('a category without a colour gets one where it stands alone', () => {
  const raw = { _id: 3, name: 'Mystery' };
  expect(normalizeCategoryData(raw).customAttributes.themeColor).toBe('ff00ff');
  expect(normalizeCommunitiesCategoriesReponseData([raw])[3]?.customAttributes).toBeUndefined();
});

test('replies stand apart from the comments to which they belong', () => {
  const reply = { _id: 2, answerId: 5, parentId: 1, text: 'Quite.' };
  const { comments, childrenNotes } = normalizeCommentsResult([{ _id: 1, answerId: 5 }, reply]);
  expect(Object.keys(comments)).toEqual(['1']);
  expect(childrenNotes[1]).toMatchObject([{ id: 2, text: 'Quite.', likes: 0 }]);
  // A childCount of 0 keeps the replies out, even though one was sent.
  expect(
    normalizeCommentResult({ _id: 1, answerId: 5, childCount: 0, childNotes: [reply] }).childNotes,
  ).toBeUndefined();
});

test('a feed tells of questions asked, and brings the answers along', () => {
  // “member:ann” is the target of no activity and lacks the prefix of an answer, so it is passed
  // over.
  const dictionary = { 'question:7': { _id: 7, title: 'What next?' }, 'answer:1': answer(1, 'a'), 'member:ann': {} };
  const activities = [
    { verb: 'postedquestion', target: 'question:7' },
    { verb: 'postedanswer', target: 'answer:1' },
  ];
  const { questions, questionIds, answers } = normalizeFeedData({ activities, dictionary });
  expect([questionIds, questions[7]?.title, Object.keys(answers)]).toEqual([['7'], 'What next?', ['1']]);
});

test.each([
  [1000, 'inStock'],
  [1003, 'backorder'],
  [7, 'outOfStock'],
])('a book of availability %i is %s, and has no price', (availabilityStatus, expected) => {
  const book = { ean: 'a', name: 'Emma', authors: nobody, skuType: 'Book', availabilityStatus };
  expect(normalizeBook(book)).toMatchObject({ availabilityStatus: expected, listPrice: 0, salePrice: 0 });
});

test('a photo is asked for anew each time, and nobody has none', () => {
  // In a replacement string, “$&” would put the matched placeholder back in. What a replacer
  // function returns is taken literally, so the uid comes out unchanged.
  expect(getProfilePhotoUrl('$&')).toMatch(/\$&\.jpg\?\d+$/);
  expect(getProfilePhotoUrl('')).toBe('');
});
