/*
 * Puts a shop page into a screen container, taking its address from the route's parameters and
 * passing on the way to open another screen in its place.
 */
import { useEffect } from 'react';
import { urlBrowseHelper } from '#/core/links/siteLinks';
import { Routes } from '#/navigation/routes';
import { useParams } from '#/navigation/useParams';
import { crashReporter } from '#/platform/crashReporter';
import { useElsewhere } from '#/search/elsewhere';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { BrowseResultsWithFilter } from './BrowseResultsWithFilter';

declare module '#/navigation/routes' {
  interface RouteParams {
    /** `title` names the way back. */
    [Routes.HOME__BROWSE]: { browseUrl: string; title?: string };
  }
}

/** A page of the shop as a screen of its own. */
export function Browse() {
  const { browseUrl = '' } = useParams(Routes.HOME__BROWSE);
  const { openInstead } = useElsewhere();

  useEffect(() => {
    // The last path segment names the event: '/b/books/_/N-1' gives Browse_N-1_VIEWED. It is sent
    // again when the address changes.
    crashReporter.event(`Browse_${browseUrl.split('/').at(-1)}_VIEWED`, { browseUrl });
  }, [browseUrl]);

  return (
    <ScreenContainer>
      <BrowseResultsWithFilter browseUrl={urlBrowseHelper(browseUrl)} openInstead={openInstead} />
    </ScreenContainer>
  );
}
