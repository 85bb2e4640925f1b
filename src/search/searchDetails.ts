import { config } from '#/core/config/config';
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import type { CommerceReply } from '#/core/gateway/commercePost';

type Block = { records?: { attributes?: { salesRank?: string } }[] };
export type SearchDetailsReply = CommerceReply<unknown, { searchDetails: { primaryMainContent?: Block[] } }>;

/** What the web store's search knows about one term, such as a product's number. */
export function getSearchDetails(queryTerm: string) {
  const { searchHttpType, searchUrl: endpoint } = config.api.atgGateway;
  return atgApiRequest<SearchDetailsReply>(
    searchHttpType === 'POST'
      ? { method: 'POST', endpoint, data: { queryTerm } }
      : { method: 'GET', endpoint, params: { queryTerm } },
  );
}

/** The sales rank of the first product found: empty when the reply can't be read, absent when it names none. */
export function normalizeSalesRank(body: SearchDetailsReply | null) {
  const blocks = body?.response?.searchDetails?.primaryMainContent;
  if (!blocks) return '';
  const rankIn = (block?: Block) => block?.records?.[0]?.attributes?.salesRank;
  return rankIn(blocks[1]) ?? rankIn(blocks[2]);
}
