/*
 * Checks agreementWith on normalized answers, by the ids and the count that result.
 */
import { normalizeAnswerData } from '../records/answer';
import { agreementWith } from './agreement';

/**
 * The count is 10 however few names are given, so a result of 9 or 11 can't come from the list's
 * length.
 */
const answer = (agreeing: string[], isAgreedNote = false) =>
  normalizeAnswerData({
    _id: 1,
    community: { _id: 3 },
    question: { _id: 7 },
    recentAgreedMembers: agreeing.map((uid) => ({ uid })),
    noteCount: { root: 10 },
    isAgreedNote,
  });

// A row holds the answer, the customer's present choice, and the expected ids and count. In the
// last, 10 - 1 + 0 = 9, though 'me' isn't listed.
test.each([
  ['nothing has changed', answer(['ann']), false, ['ann'], 10],
  ['the customer has come to agree', answer(['ann']), true, ['me', 'ann'], 11],
  ['they agreed before', answer(['ann', 'me'], true), true, ['me', 'ann'], 10],
  ['they agree no longer', answer(['ann', 'me'], true), false, ['ann'], 9],
  ['they no longer agree, and others have since', answer(['ann'], true), false, ['ann'], 9],
])('who agrees, when %s', (_, given, isAgreed, userIds, userCount) => {
  expect(agreementWith(given, { myId: 'me', isAgreed })).toEqual({ userIds, userCount });
});
