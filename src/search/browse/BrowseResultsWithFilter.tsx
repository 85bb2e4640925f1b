/*
 * Loads a shop page by its address and shows the state of that load: the page, the not-found
 * notice, a failure with a retry, or a loading overlay. A visit store does the loading and holds
 * the result. This component gives it the address and the ways to open screens, leave and report a
 * failure, then hands it to BrowsePage, whose filters and sorting run through the same store.
 */
import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import { TRY_AGAIN_LATER } from '#/core/validation/constant';
import { pop } from '#/navigation/service';
import { useMovedOn } from '#/navigation/useMovedOn';
import { type Elsewhere, useElsewhere } from '#/search/elsewhere';
import { uppermostToasts } from '#/ui/overlays/sheetToasts';
import { LoadFailure } from '#/ui/screens/LoadFailure';
import { LoadingIndicator } from '#/ui/screens/LoadingIndicator';
import { useUpToDate } from '#/ui/screens/useUpToDate';
import { useWhileOpen } from '#/ui/screens/useWhileOpen';
import { theme } from '#/ui/theme/theme';
import { useToast } from '#/ui/toasts/ToastHost';
import { showErrorToast } from '#/ui/toasts/toasts';
import { BrowsePage } from './BrowsePage';
import { createBrowseVisit } from './browseVisit';
import { PageNotFound } from './PageNotFound';

type BrowseResultsWithFilterProps = {
  /** A path of the site. */
  browseUrl: string;
  /** The address leads to another screen, so that nothing is left to show here. */
  openInstead: (screen: Elsewhere) => void;
};

/** A page of the shop: what its editors have put there, and its products. */
export function BrowseResultsWithFilter({ browseUrl, openInstead }: BrowseResultsWithFilterProps) {
  const toast = useToast();
  const { openAbove } = useElsewhere();
  const navigation = useContext(NavigationContext);
  const whileOpen = useWhileOpen();
  // The initialiser runs once, so the store and its loaded page outlive each render; the callbacks
  // it holds are those of the first one.
  const [visit] = useState(() =>
    createBrowseVisit({
      whileOpen,
      openInstead,
      openAbove,
      leave() {
        // At index 0, or without a navigation context, nothing is popped and the answer is false,
        // on which the visit loads the address instead.
        const hasScreenBeneath = (navigation?.getState().index ?? 0) > 0;
        if (hasScreenBeneath) pop();
        return hasScreenBeneath;
      },
      onFailure: () => showErrorToast(TRY_AGAIN_LATER, uppermostToasts(toast)),
    }),
  );
  const { page, pageNumber, isLoading, hasFailed, start } = useStore(visit);
  useMovedOn(pageNumber > 1 ? null : undefined);

  // On a new address the cleanup drops the old load before the next one starts; it also runs on
  // unmount.
  useEffect(() => {
    start(browseUrl);
    return visit.getState().drop;
  }, [browseUrl, start, visit]);
  // Only a return renews the page, since the effect above has already started the first load.
  useUpToDate((isReturn) => isReturn && visit.getState().renew());

  return (
    <View style={styles.fill}>
      {page && (page.errorMessage ? <PageNotFound name={page.name} /> : <BrowsePage page={page} visit={visit} />)}
      {hasFailed && <LoadFailure onRetry={() => start(browseUrl)} title="This page couldn't be loaded." />}
      {isLoading && (
        <View style={[styles.overlay, page && styles.translucent]}>
          <LoadingIndicator isLoading />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  overlay: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  translucent: { backgroundColor: theme.palette.white, opacity: 0.7 },
});
