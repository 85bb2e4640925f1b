import { deployment } from '#/core/config/config';
import { WebRoutes } from '#/core/links/webRoutes';
import { makeBookImageURL } from '#/ui/book/bookAddresses';
import type { BookModel } from './bookModel';

type Product = Pick<BookModel, 'ean' | 'workId'>;

/** The path of a product's page on the web store. */
export const makeProductURLShort = ({ ean, workId = '' }: Product) =>
  WebRoutes.PRODUCT_URL.replaceAll('<WORK_ID>', () => workId).replaceAll('<EAN>', () => ean);

export const makeProductURLFull = (product: Product) => WebRoutes.WEB_BASE + makeProductURLShort(product);

/** The page of an event on the stores' own site. */
export const makeEventURLFull = (eventId: string | number) => `${deployment.storeSiteUrl}/event/${eventId}`;

/** A product as the reading community takes it. */
export const asBookModelForYarnix = <Book extends Product>(book: Book) => ({
  ...book,
  imageURL: makeBookImageURL(book, 'thumb'),
  productURL: makeProductURLFull(book),
});
