/*
 * Answers searches and a member's activities from the same records as the other routes. Each
 * record is wrapped with a key, made of its kind and id, and with the words it can be found by. A
 * reply names records by key and adds a dictionary of those on the page. The wrapped list is built
 * anew for each call, so it includes what has been written since.
 */
import { UserPostTypeKeys } from '../../members/posts/posts';
import { SearchTypesKeys } from '../../search/searchTypes';
import { answers, categories, questions } from './content';
import { shown } from './contentRoutes';
import { members } from './members';
import { pageOf, type Routes } from './routes';

type Entity = { key: string; record: object; words: string };

const entity = (kind: string, id: unknown, record: object, words = ''): Entity => ({
  key: `${kind}:${id}`,
  record,
  words: words.toLowerCase(),
});

/** Everything that can be searched for. */
const entities = () => [
  ...members.map((member) => entity(SearchTypesKeys.READERS, member.uid, member, member.name)),
  ...categories.map((category) => entity(SearchTypesKeys.CATEGORIES, category._id, category, category.name)),
  ...questions.map((question) => entity(SearchTypesKeys.QUESTIONS, question._id, shown(question), question.title)),
  ...answers.map((answer) => entity(SearchTypesKeys.ANSWERS, answer._id, answer, answer.title)),
];

/** What members have done lately, and what can be found. Both come with a dictionary of the records that they name. */
export const entityRoutes: Routes = {
  'GET entities/search': ({ params }) => {
    // The colon ends the kind, so that one kind can't match a longer one. Case doesn't matter:
    // `READER 4` among readers finds Reader 4 and Reader 40 to 45.
    const found = entities().filter(
      ({ key, words }) => key.startsWith(`${params.type}:`) && words.includes(String(params.q).toLowerCase()),
    );
    const page = pageOf(found, params);
    return {
      results: page.map(({ key }) => key),
      dictionary: Object.fromEntries(page.map(({ key, record }) => [key, record])),
    };
  },

  'GET members/entities': ({ params: { uid, communityId, ...page } }) => {
    const isWanted = (id: unknown) => communityId === undefined || String(id) === String(communityId);
    // The three lists are joined before the page is cut, so `from` and `limit` count across them:
    // questions first, then answers, then agreements.
    const activities = pageOf(
      [
        ...questions
          .filter((asked) => asked.creator.uid === uid && isWanted(asked.communityId))
          .map(({ _id }) => ({ verb: UserPostTypeKeys.QUESTIONS, target: `question:${_id}` })),
        ...answers
          .filter((given) => given.creator.uid === uid && isWanted(given.community._id))
          .map(({ _id }) => ({ verb: UserPostTypeKeys.ANSWERS, target: `answer:${_id}` })),
        ...answers
          .filter(
            (given) => given.recentAgreedMembers?.some((member) => member.uid === uid) && isWanted(given.community._id),
          )
          .map(({ _id }) => ({ verb: UserPostTypeKeys.AGREEDANSWERS, target: `answer:${_id}` })),
      ],
      page,
    );
    const named = new Set(activities.map(({ target }) => target));
    // Targets are spelled out as `question:` and `answer:`, so the dictionary finds them only if
    // the search keys for these kinds have the same text.
    const records = entities().filter(({ key }) => named.has(key));
    return { activities, dictionary: Object.fromEntries(records.map(({ key, record }) => [key, record])) };
  },
};
