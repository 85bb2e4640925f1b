import { type BookModel, isFullBookModel } from '#/catalog/bookModel';
import { Params, Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';

/** What a press on a book does. One of which only the number is known may not be in the shop. */
export const openBook = (book: BookModel | string) =>
  isFullBookModel(book) ? () => navigate(Routes.PDP__MAIN, { [Params.EAN]: book.ean }) : undefined;
