/*
 * Shows a table of contents that arrives as markup in the route parameters and is drawn by
 * MarkupText.
 */
import { Routes } from '#/navigation/routes';
import { useParams } from '#/navigation/useParams';
import { ProductScreen } from '#/product/screens/ProductScreen';
import { MarkupText } from '#/ui/text/MarkupText';

declare module '#/navigation/routes' {
  interface RouteParams {
    /**
     * The markup is required, so the screen needs no fallback for it.
     */
    [Routes.PDP__TOC]: { data: string; productName?: string };
  }
}

/** What a book consists of. */
export function TOCScreen() {
  const { data } = useParams(Routes.PDP__TOC);
  return (
    <ProductScreen title="Table of Contents">
      <MarkupText markup={data} />
    </ProductScreen>
  );
}
