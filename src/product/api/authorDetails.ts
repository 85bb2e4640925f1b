import { extractProductDetails } from '#/catalog/bookModel';
import { getBooksDetails } from '#/catalog/productDetails';
import type { AwaitedBy } from '#/core/gateway/callQueue';
import type { AuthorDetails } from '#/product/records';
import { getBookDescription } from './tabInformation';

/** What the shop tells of the author of a product, and who else made it. Null when it tells nothing. */
export async function fetchAuthorDetails(ean?: string, awaitedBy?: AwaitedBy): Promise<AuthorDetails | null> {
  if (!ean) return null;
  const tabs = await getBookDescription(ean, awaitedBy);
  const details = await getBooksDetails([ean], awaitedBy);
  if (!tabs.ok) return null;
  const { MeetTheAuthor, authorDetails } = tabs.data?.response?.productTabDetails ?? {};
  return {
    description: MeetTheAuthor,
    avatarUrl: authorDetails?.authorImageUrl,
    contributors: extractProductDetails(details.data)[0]?.contributors ?? [],
  };
}
