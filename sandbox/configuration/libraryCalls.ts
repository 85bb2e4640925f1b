/*
 * Keeps the customers' lists of books, and the books they have marked as of no interest, in memory
 * and answers the calls that read and change them. The handlers that need a customer take it from
 * request.customer, so a hook must have set it before they run, as profileCalls.ts does. Lists lie
 * in one map by id and belong to whoever their owner field names. collectionsOf picks out a
 * customer's own, after putting in starter lists where they are due, and recordOf gives a list the
 * form in which it is sent.
 */
import type { FastifyInstance, FastifyReply } from 'fastify';
import { products } from '../catalogue/products';
import type { Customer } from '../customers/customer';
import { remember } from '../memory';

type Book = { ean: string; added: string };
type Collection = { id: string; owner: string; name: string; isPublic: boolean; books: Record<string, Book> } & Times;
type Times = { created: string; changed: string };

type Changes = { name?: string; public?: boolean; books?: Record<string, object | null> };

let lastNumber = 0;

function newCollection(owner: string, name: string, { eans = [] as string[], isPublic = false, created = now() } = {}) {
  lastNumber += 1;
  const books = Object.fromEntries(eans.map((ean) => [ean, { ean, added: created }]));
  return { id: `collection${lastNumber}`, owner, name, isPublic, books, created, changed: created };
}

const now = () => new Date().toISOString();

/** One edition of each title. */
function eansOf(...authors: string[]) {
  // Keyed by title, so the first book found with a title supplies its EAN and later editions are
  // passed over.
  const titles = new Map<string, string>();
  for (const { ean, copyOf, skuType, work } of Object.values(products))
    if (
      !copyOf &&
      skuType === 'book' &&
      work.credits.Author?.some((author) => authors.includes(author)) &&
      !titles.has(work.title)
    )
      titles.set(work.title, ean);
  return [...titles.values()];
}

const collections = remember(() => new Map<string, Collection>());
/** Whose first lists have been put in. */
const known = remember(() => new Set<string>());

function collectionsOf({ id, email }: Customer) {
  if (email === 'collector@example.com' && !known.current.has(id)) {
    for (const list of [
      newCollection(id, 'Baker Street', { eans: eansOf('Arthur Conan Doyle'), created: '2026-11-02T09:00:00Z' }),
      newCollection(id, 'Tea with Jane', {
        eans: eansOf('Jane Austen', 'Charlotte Brontë', 'Emily Brontë'),
        isPublic: true,
        created: '2026-12-01T09:00:00Z',
      }),
    ])
      collections.current.set(list.id, list);
  }
  // Marked whoever the customer is. A starter list that is deleted later stays deleted, since the
  // block above isn't entered twice for one id.
  known.current.add(id);
  // These are the stored objects, not copies, so what a handler assigns to one of them is kept.
  return [...collections.current.values()].filter(({ owner }) => owner === id);
}

const uninteresting = remember(() => new Map<string, Set<string>>());

const refuse = (reply: FastifyReply, status: number, message: string) =>
  reply.code(status).send({ response: { message } });

/** The customer's own lists of books, and the books that don't interest them. */
export function addLibraryCalls(profiles: FastifyInstance) {
  profiles.get<{ Querystring: { yarnixUserId?: string } }>('/v1/collections', (request) => {
    const { yarnixUserId } = request.query;
    // Needed even when another customer's lists are asked for: it puts the caller's starter lists
    // into the map before that is read below.
    const mine = collectionsOf(request.customer);
    if (!yarnixUserId) return mine.map(recordOf);
    return [...collections.current.values()]
      .filter(({ owner, isPublic }) => owner === yarnixUserId && isPublic)
      .map(recordOf);
  });

  profiles.put<{ Body: { name?: string } }>('/v1/collections', (request, reply) => {
    const customer = request.customer;
    const name = request.body.name ?? '';
    // Names are compared exactly, so "Poems" and "poems" can stand side by side. A missing name
    // counts as the empty one, which is refused the second time.
    if (collectionsOf(customer).some((list) => list.name === name))
      return refuse(reply, 409, 'You already have a list with this name.');
    const list = newCollection(customer.id, name);
    collections.current.set(list.id, list);
    return recordOf(list);
  });

  profiles.post<{ Params: { id: string }; Body: Changes }>('/v1/collections/:id', (request, reply) => {
    // Searching among the customer's own lists makes somebody else's id answer 404, just like an
    // unknown one.
    const list = collectionsOf(request.customer).find(({ id }) => id === request.params.id);
    if (!list) return refuse(reply, 404, 'This list no longer exists.');
    const { name = list.name, public: isPublic = list.isPublic, books = {} } = request.body;
    Object.assign(list, { name, isPublic, changed: now() });
    // An object puts a book in, null takes it out, and EANs that aren't mentioned stay. The EAN
    // and the time come last in the spread, so they win over fields of the same name in the
    // request.
    for (const [ean, book] of Object.entries(books)) {
      if (book) list.books[ean] = { ...book, ean, added: now() };
      else delete list.books[ean];
    }
    return recordOf(list);
  });

  profiles.delete<{ Params: { id: string } }>('/v1/collections/:id', (request, reply) => {
    const list = collectionsOf(request.customer).find(({ id }) => id === request.params.id);
    if (!list) return refuse(reply, 404, 'This list no longer exists.');
    collections.current.delete(list.id);
    return {};
  });

  profiles.post<{ Body: Record<string, object | null> }>('/v1/profiles/notInterested', (request) => {
    const { id } = request.customer;
    const marked = uninteresting.current.get(id) ?? new Set();
    for (const [ean, mark] of Object.entries(request.body)) mark ? marked.add(ean) : marked.delete(ean);
    uninteresting.current.set(id, marked);
    // The answer is the whole set, not just the changes: with A marked before, { B: {}, A: null }
    // gives { B: {} }.
    return Object.fromEntries([...marked].map((ean) => [ean, {}]));
  });

  profiles.post<{ Body: object }>('/v1/profiles/privacy', ({ body }) => body);
}

const recordOf = ({ id, owner, name, isPublic, books, created, changed }: Collection) => ({
  _id: id,
  yarnixUserId: owner,
  name,
  description: '',
  books,
  public: isPublic,
  created,
  changed,
});
