import type { BookModel } from '#/catalog/bookModel';
import { type ApiRequestOptions, type ApiResponse, getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { needed, readList } from '#/core/http/records';
import { nodeJsApiRequest } from '#/customer/profileBackend';
import type { NodeJsProfile } from '#/customer/session/sessionPayloads';

// The customer's record at the configuration and profile backend, beside the commerce account.

/** Never raises, also when the backend knows nobody of this name. */
const request = <Data>(options: ApiRequestOptions): Promise<ApiResponse<Data>> =>
  nodeJsApiRequest<Data>(options).catch(getStandardFailureAPIResponse);

const post = (endpoint: string, data: object) => request<object>({ method: 'POST', endpoint, data });

/** The customer's own record, or that of a member of the reading community. */
export const getNodeJsProfile = (yarnixUserId?: string) =>
  request<NodeJsProfile>({
    method: 'GET',
    endpoint: `/v1/profiles${yarnixUserId ? `/?yarnixUserId=${encodeURIComponent(yarnixUserId)}` : ''}`,
  });

export const normalizeNodeJsProfileReply = ({ cafeEnabled }: NodeJsProfile): NodeJsProfile => ({ cafeEnabled });

/** Marks books by their EANs as uninteresting, or with null takes the mark off. The reply's keys are all that are marked. */
export const updateNotInterestedList = (marks: Record<string, object | null>) =>
  post('/v1/profiles/notInterested', marks);

export const updatePrivacy = (privacy: object) => post('/v1/profiles/privacy', privacy);
/** @public */ export const updateReadingStatusList = (changes: object) => post('/v1/profiles/readingStatus', changes);

/** Days are texts that a `Date` reads. */
type LockerRecord = { bookModel: BookModel; type: string; addedDate: string; changeDate: string; status: string };
type LockerReply = { books: Record<string, LockerRecord>; syncDate: string };

/** What the customer owns on the e-readers, and in the app that reads their books. */
export const getPagelynLocker = () => request<LockerReply>({ method: 'GET', endpoint: '/v1/profiles/pagelyn' });

export type PagelynLockerEntry = Pick<LockerRecord, 'type' | 'addedDate' | 'changeDate'> & {
  ean: string;
  title: string;
  author: BookModel['authors'];
  reading: string;
  workId: BookModel['workId'];
};

export type PagelynLocker = {
  /** By EAN. */
  books: Record<string, BookModel>;
  /** What changed last comes first. */
  list: PagelynLockerEntry[];
  syncDate: string;
};

export function normalizePagelynLocker({ books, syncDate }: LockerReply): PagelynLocker {
  const records = readList(Object.entries(books), ([ean, record]) => ({
    ean,
    ...record,
    book: needed(record.bookModel),
  }));
  return {
    books: Object.fromEntries(records.map(({ ean, book }) => [ean, book])),
    list: records
      .map(({ ean, book, type, addedDate, changeDate, status }) => ({
        ean,
        type,
        title: book.name,
        author: book.authors,
        addedDate,
        changeDate,
        reading: status,
        workId: book.workId,
      }))
      .sort((one, other) => Date.parse(other.changeDate) - Date.parse(one.changeDate)),
    syncDate,
  };
}
