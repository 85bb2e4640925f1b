/*
 * Answers the calls about categories, questions, answers and comments from the lists in `content`,
 * which it changes in place. A feed is filtered, sorted and cut into a page first, and only then
 * does `shown` add the answers to each question. Ids come as strings from paths and queries but
 * may be numbers in the records, so lookups by id turn both sides into strings. A route that gives
 * undefined makes the client reply with a 404. Agreements have no list of their own: they live on
 * the answer they belong to.
 */
import type { CommunityBook } from '../../records/book';
import type { Id } from '../../records/ids';
import type { RawQuestion } from '../../records/question';
import {
  type Asked,
  answer,
  answers,
  books,
  by,
  categories,
  comments,
  type Given,
  joined,
  question,
  questions,
  type Said,
} from './content';
import { type Call, namedIn, pageOf, type Routes } from './routes';

const ME = 'me';
/**
 * One counter for questions, answers and comments. It starts above the ids in `content`, so the
 * first new id, 1001, meets none of them.
 */
let lastId = 1000;
const newId = () => ++lastId;
const now = () => new Date().toISOString();

/**
 * Takes the entry out of the shared list itself. An unknown id gives undefined, a removal a list
 * of one, so the two can be told apart.
 */
function remove<Entry extends { _id: Id }>(entries: Entry[], id?: string) {
  const position = entries.findIndex((entry) => String(entry._id) === id);
  return position < 0 ? undefined : entries.splice(position, 1);
}

const answersTo = ({ _id }: Asked) => answers.filter((each) => String(each.question._id) === String(_id));

/** With its latest answers, as every list sends it. */
export const shown = (asked: Asked): RawQuestion => {
  // The count covers all answers, the list just the first five. New answers go to the front of
  // `answers`, so they come first here, too.
  const given = answersTo(asked);
  return { ...asked, answerCount: given.length, recentAnswers: given.slice(0, 5) };
};

/**
 * `sort` works in place, so it gets a copy; otherwise one popular list would reorder the questions
 * for later calls. Equal counts keep their order: at the start 41 has three answers, 39 and 38
 * have one each and 40 has none, which gives 41, 39, 38, 40.
 */
const sorted = (asked: Asked[], { sort }: Call['params']) =>
  sort === 'popular' ? [...asked].sort((a, b) => answersTo(b).length - answersTo(a).length) : asked;

function agree(agreed: Given) {
  agreed.recentAgreedMembers = [by(ME), ...(agreed.recentAgreedMembers ?? [])];
  agreed.noteCount = { root: (agreed.noteCount?.root ?? 0) + 1 };
  agreed.isAgreedNote = true;
}

/**
 * Makes a comment-like record for each agreeing member. The id joins answer and member, as in
 * `501-cara`, for there is no stored comment to take one from.
 */
const agreementsWith = ({ _id: answerId, recentAgreedMembers = [] }: Given) =>
  recentAgreedMembers.map((creator) => ({ _id: `${answerId}-${creator.uid}`, answerId, creator, isAgreedNote: true }));

/** Categories, questions, answers and comments. */
export const contentRoutes: Routes = {
  'GET communities': () => categories,
  'GET members/:uid/joinedcommunities': () => categories.filter(({ _id }) => joined.has(_id)),
  'POST communities/batchjoin': ({ data }) => {
    // The set holds numbers, and the string '7' wouldn't match 7.
    for (const id of data.ids as Id[]) joined.add(Number(id));
    return {};
  },
  'POST communities/:id/join': ({ ids: [id] }) => {
    joined.add(Number(id));
    return {};
  },
  'DELETE communities/:id/join': ({ ids: [id] }) => {
    joined.delete(Number(id));
    return {};
  },
  'GET communities/:id/products': ({ ids: [id], params }) => {
    const recommended = answers.filter(({ community }) => String(community._id) === id);
    return pageOf(
      recommended.map(({ customAttributes }) => customAttributes?.product),
      params,
    );
  },

  'GET questions': ({ params }) => namedIn(questions, params.ids).map(shown),
  'GET questions/qf-question-feed': ({ params }) => {
    const { community, uid } = params;
    const wanted = questions.filter(
      ({ communityId, creator }) => String(communityId) === String(community) && (!uid || creator.uid === uid),
    );
    return pageOf(sorted(wanted, params), params).map(shown);
  },
  'GET questions/products': ({ params }) =>
    questions
      .filter((asked) => answersTo(asked).some((each) => each.customAttributes?.product?.workId === params.workId))
      .map(shown),
  'GET entities/qf-app-social-feed': ({ params }) => {
    const page = pageOf(sorted(questions, params), params);
    const entities = [
      ...page.map((asked) => [`question:${asked._id}`, shown(asked)]),
      ...page.flatMap(answersTo).map((given) => [`answer:${given._id}`, given]),
    ];
    return {
      activities: page.map(({ _id }) => ({ verb: 'postedquestion', target: `question:${_id}` })),
      dictionary: Object.fromEntries(entities),
    };
  },
  'POST questions': ({ data }) => {
    const asked = question(newId(), Number(data.communityId), ME, String(data.title));
    questions.unshift(asked);
    return shown(asked);
  },
  'DELETE questions/:id': ({ ids: [id] }) => remove(questions, id),

  'GET answers': ({ params }) =>
    params.ids === undefined
      ? pageOf(
          answers.filter((given) => String(given.question._id) === String(params.question)),
          params,
        )
      : namedIn(answers, params.ids),
  /** Who recommends what somebody else has recommended agrees with them. */
  'POST answers': ({ data }) => {
    const product = data.product as CommunityBook;
    const asked = questions.find(({ _id }) => String(_id) === String(data.questionId));
    if (!asked) return undefined;
    // The same book for the same question makes no second answer. At the start, The Moonstone for
    // question 41 finds answer 501, whose count goes from 3 to 4.
    const former = answersTo(asked).find((given) => given.customAttributes?.product?.ean === product.ean);
    if (former) {
      agree(former);
      // The mark goes on a copy, so the stored answer doesn't keep it.
      return { ...former, convertedToAgree: true };
    }
    const given = answer(newId(), asked._id, ME, product);
    answers.unshift(given);
    return given;
  },
  'DELETE answers/:id': ({ ids: [id] }) => remove(answers, id),
  'DELETE answers/:id/agree': ({ ids }) => {
    const [agreed] = namedIn(answers, ids);
    if (!agreed) return undefined;
    agreed.recentAgreedMembers = agreed.recentAgreedMembers?.filter(({ uid }) => uid !== ME);
    agreed.noteCount = { root: (agreed.noteCount?.root ?? 1) - 1 };
    agreed.isAgreedNote = false;
    return {};
  },
  'GET members/:uid/agreedanswers': () => answers.filter(({ isAgreedNote }) => isAgreedNote).map(({ _id }) => _id),

  'GET notes': ({ params }) => [
    ...comments.filter(({ answerId }) => String(answerId) === String(params.answer)),
    ...namedIn(answers, params.answer).flatMap(agreementsWith),
  ],
  /** An agreement is a comment, too. */
  'POST notes': ({ data }) => {
    const [agreed] = data.isAgreedNote ? namedIn(answers, data.answerId) : [];
    if (agreed) agree(agreed);
    const {
      answerId,
      parentId,
      rawText: text = '',
      isAgreedNote = false,
    } = data as Partial<Said> & { rawText?: string };
    const said = {
      _id: newId(),
      answerId: answerId ?? '',
      parentId,
      text,
      isAgreedNote,
      creator: by(ME),
      creationDate: now(),
    };
    // An agreement is kept on its answer, and `GET notes` lists it from there. Kept here as well,
    // it would show up twice.
    if (!isAgreedNote) comments.push(said);
    return said;
  },
  'POST notes/:id': ({ ids, data }) => {
    const [said] = namedIn(comments, ids);
    if (said) said.text = String(data.rawText);
    return said;
  },
  'DELETE notes/:id': ({ ids: [id] }) => remove(comments, id),

  'GET external/quillfield': ({ params }) => {
    const found = books.filter(({ name }) => name.toLowerCase().includes(String(params.q).toLowerCase()));
    return pageOf(found, { from: params.from, limit: 15 });
  },
};
