import type { Person } from '#/catalog/contributors';
import { Params, Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';

/** Whether the web store has a page about somebody. */
export const hasOwnPage = ({ url }: Person) => url?.startsWith('/b') === true;

/** Opens what the shop has of somebody: a page about them, or a search for their name. */
export function openPerson(person: Person, product: { ean: string; productName?: string }) {
  if (hasOwnPage(person)) navigate(Routes.PDP__AUTHOR_DETAILS, { [Params.AUTHOR_DETAILS]: person, ...product });
  else searchFor(person.name);
}

export const searchFor = (name: string) => navigate(Routes.PDP__AUTHOR_SEARCH_RESULTS, { [Params.AUTHOR_NAME]: name });
