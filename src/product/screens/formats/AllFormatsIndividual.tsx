/*
 * Shows the editions of a single format in full, as reached from the shortened list.
 */
import { Routes } from '#/navigation/routes';
import { useParams } from '#/navigation/useParams';
import type { FormatEdition } from '#/product/records';
import { formatNameOf } from '#/product/rules/editions';
import { ProductScreen } from '#/product/screens/ProductScreen';
import { Editions } from './Editions';

declare module '#/navigation/routes' {
  interface RouteParams {
    [Routes.PDP__ALL_FORMATS_INDIVIDUAL]: { data: readonly FormatEdition[] };
  }
}

/** Every edition of one format. */
export function AllFormatsIndividual() {
  // Editions gets no limit, so its slice runs to the end. It gets no product either, which leaves
  // skuType empty for digital rows.
  const { data: editions } = useParams(Routes.PDP__ALL_FORMATS_INDIVIDUAL);
  return (
    <ProductScreen title={`All ${formatNameOf(editions)}`}>
      <Editions editions={editions} />
    </ProductScreen>
  );
}
