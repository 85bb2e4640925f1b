/*
 * Shows one of the configured documents, chosen by a route parameter, and decides what becomes of
 * the links in it. The page stays in the view for as long as `mayOpen` allows a request; other
 * destinations are handed to the app's navigation.
 */
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { destinationOf } from '#/content/linkDestination';
import { readable } from '#/content/readable';
import { SitePage } from '#/content/SitePage';
import { config } from '#/core/config/config';
import { navigateToUrl } from '#/navigation/navigateToUrl';
import { Params, Routes } from '#/navigation/routes';
import { useParams } from '#/navigation/useParams';
import type { PageRequest } from '#/platform/PlatformWebView';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { CafePdfModalHeader } from './CafePdfModalHeader';

const { nutritionPdf, termsSalePdf } = config.api.ravidedod;

/** What the café has in writing. */
const documents = { cafe_nutrition: nutritionPdf, cafe_terms_sale: termsSalePdf };

/**
 * Merges this route's parameters into the shared list, which types `useParams` below. The names
 * come from `documents`, so a new document needs an entry only there.
 */
declare module '#/navigation/routes' {
  interface RouteParams {
    [Routes.WEBVIEW__PDF]: {
      pdf_file: keyof typeof documents;
      /** Opened from a sheet of the café. */
      cafe?: boolean;
    };
  }
}

/** Shows one of the café's documents. */
export function PdfScreen() {
  const navigation = useNavigation();
  const { [Params.PDF_FILE]: file, cafe: isFromCafe } = useParams(Routes.WEBVIEW__PDF);
  // A layout effect runs before the screen is painted, so the usual header doesn't flash up first.
  useLayoutEffect(() => {
    if (isFromCafe) navigation.setOptions({ header: () => <CafePdfModalHeader /> });
  }, [navigation, isFromCafe]);

  // A name without a configured address leaves the container empty.
  const address = documents[file];
  return <ScreenContainer>{address && <SitePage address={readable(address)} mayOpen={mayOpen} />}</ScreenContainer>;
}

/** Links within the document lead on elsewhere in the app. */
function mayOpen({ address }: PageRequest) {
  // `page` loads in the view and `nowhere` does nothing. The rest opens through `navigateToUrl`,
  // and the false keeps the document where it is.
  const destination = destinationOf(address);
  if (destination !== 'page' && destination !== 'nowhere') navigateToUrl(address);
  return destination === 'page';
}
