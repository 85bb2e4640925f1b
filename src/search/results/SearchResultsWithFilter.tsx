/*
 * Creates one visit for as long as the component is mounted, starts the given search in it and
 * draws whatever outcome the visit shows. Results and browse pages appear in place, a failure
 * offers another try, and an outcome that belongs to a different screen is passed to `openInstead`
 * by an effect. A new search goes through the same visit, after the old one has been dropped.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useStore } from 'zustand';
import { TRY_AGAIN_LATER } from '#/core/validation/constant';
import { BrowseResultsWithFilter } from '#/search/browse/BrowseResultsWithFilter';
import type { Elsewhere } from '#/search/elsewhere';
import { imageAssets } from '#/ui/assets/imageAssets';
import { uppermostToasts } from '#/ui/overlays/sheetToasts';
import { LoadFailure } from '#/ui/screens/LoadFailure';
import { NothingToShow } from '#/ui/screens/NothingToShow';
import { useAnnouncement } from '#/ui/screens/useAnnouncement';
import { useUpToDate } from '#/ui/screens/useUpToDate';
import { useWhileOpen } from '#/ui/screens/useWhileOpen';
import { theme } from '#/ui/theme/theme';
import { useToast } from '#/ui/toasts/ToastHost';
import { showErrorToast } from '#/ui/toasts/toasts';
import { ResultList } from './ResultList';
import { ResultsPlaceholder } from './ResultsPlaceholder';
import { createResultsVisit, type ResultsSearch } from './resultsVisit';
import { screenOf } from './screenOf';

type SearchResultsWithFilterProps = {
  /**
   * Compared by identity: a new object with the same words starts the search again, so callers
   * have to keep it between renders.
   */
  search: ResultsSearch;
  /** Opens the screen that the search leads to in place of a list. Nothing of the search is left to show. */
  openInstead: (screen: Elsewhere) => void;
  /**
   * Comes after the component's own style and can override it.
   */
  style?: StyleProp<ViewStyle>;
};

/** Runs a search and shows what it finds, or opens where it leads. */
export function SearchResultsWithFilter({ search, openInstead, style }: SearchResultsWithFilterProps) {
  const toast = useToast();
  const whileOpen = useWhileOpen();
  // The initializer runs once, so the visit keeps the `toast` and `whileOpen` of the first render.
  const [visit] = useState(() =>
    createResultsVisit({ whileOpen, onFailure: () => showErrorToast(TRY_AGAIN_LATER, uppermostToasts(toast)) }),
  );
  const { shown, isReloading, start } = useStore(visit);

  // The cleanup runs before the next search starts and when the component goes away.
  useEffect(() => {
    start(search);
    return visit.getState().drop;
  }, [search, start, visit]);
  // The first search is already under way through `start`, so only a return renews it.
  useUpToDate((isReturn) => isReturn && visit.getState().renew());

  // Reads the latest `openInstead` without being a dependency. Otherwise a parent that passes a
  // new function with each render would make the effect open the screen again.
  const leave = useEffectEvent(openInstead);
  // Only outcomes with a `term` can lead elsewhere. Those for which `screenOf` gives nothing stay
  // here.
  useEffect(() => {
    const screen = shown && 'term' in shown && screenOf(shown);
    if (screen) leave(screen);
  }, [shown]);

  // The placeholder also shows during a reload, next to a `ResultList` that stays mounted and so
  // keeps its open sheet.
  return (
    <View style={[styles.fill, style]}>
      {shown?.type === 'results' && <ResultList results={shown.results} visit={visit} />}
      {shown?.type === 'browse' && <BrowseResultsWithFilter browseUrl={shown.term} openInstead={openInstead} />}
      {shown?.type === 'failed' && (
        <LoadFailure onRetry={() => start(search)} title="Your search couldn't be carried out." />
      )}
      {shown?.type === 'nothingFound' && <NothingFound />}
      {(shown === null || isReloading) && <ResultsPlaceholder />}
    </View>
  );
}

/**
 * A component of its own, so that the announcement's hook runs only when this outcome is shown.
 */
function NothingFound() {
  const title = "Sorry, we couldn't find what you're looking for";
  useAnnouncement(title);
  return (
    <NothingToShow
      description="Please try another search."
      picture={imageAssets.search}
      pictureSize={200}
      style={styles.nothing}
      title={title}
    />
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  nothing: { justifyContent: 'center', padding: theme.spacing(6) },
});
