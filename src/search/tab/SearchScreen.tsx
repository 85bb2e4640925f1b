/*
 * Two screens share one search area, and each creates a visit, the store that holds the words, the
 * suggestions and the current search. The tab's screen feeds its visit with searches handed over
 * through the search context, the other with the link in its route. SearchArea draws what the
 * visit holds and sends typing, choosing and cancelling back to it. When a search leads to another
 * screen, leaveFor decides how that one opens.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStore } from 'zustand';
import { RecentlyViewedItems } from '#/catalog/RecentlyViewedItems';
import { LL_SEARCH_SOURCE } from '#/core/analytics/events';
import { WebRoutes } from '#/core/links/webRoutes';
import { Routes } from '#/navigation/routes';
import { navigate, pop } from '#/navigation/service';
import { useParams } from '#/navigation/useParams';
import { crashReporter } from '#/platform/crashReporter';
import { useKeyboardHeight } from '#/platform/keyboardHeight';
import { type Elsewhere, useElsewhere } from '#/search/elsewhere';
import { SearchResultsWithFilter } from '#/search/results/SearchResultsWithFilter';
import { useSearchContext } from '#/search/SearchContext';
import { SearchFieldHeader } from '#/search/SearchFieldHeader';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import type { TextInput } from '#/ui/text/TextInput';
import { CONTENT_HORIZONTAL_PADDING, useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';
import { linkedSearch } from './linkedSearch';
import { RecentSearches } from './RecentSearches';
import { SearchAutocomplete } from './SearchAutocomplete';
import { SearchPanelScroll } from './SearchPanelScroll';
import { type ChosenSearch, createSearchVisit, SearchContentType } from './searchVisit';
import { suggestionRows } from './suggestionRows';

declare module '#/navigation/routes' {
  // searchQuery is the part of a link that linkedSearch takes apart. A missing hide_search_field
  // leaves the field visible.
  interface RouteParams {
    [Routes.SEARCH__SEARCH]: { searchQuery: string; hide_search_field?: boolean };
  }
}

/** The first screen of the search tab. Other screens hand searches over to it. */
export function SearchTabScreen() {
  const navigation = useNavigation();
  // The function is passed, not called: React runs it for the first render only, and the visit
  // lasts as long as the screen.
  const [visit] = useState(createSearchVisit);
  // Makes the effect run when a new record arrives; the effect itself takes the record from the
  // store.
  const keyword = useSearchContext(({ homeSearchKeyword }) => homeSearchKeyword);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each record counts once
  useEffect(() => {
    const handedOver = useSearchContext.getState().takeHomeSearchKeyword();
    if (!handedOver) return;
    // Another screen of the tab may lie over this one. It goes first: the search itself may lead to a screen at once.
    const stack = navigation.getState();
    // At index 0 nothing lies over this screen, so there is nothing to pop. The target makes this
    // very stack handle the action, whichever navigator has the focus. A record without words
    // leaves the upper screens where they are.
    if (handedOver.searchTerm && stack?.index) navigation.dispatch({ ...StackActions.popToTop(), target: stack.key });
    visit.getState().handOver(handedOver);
  }, [keyword, visit]);

  // The field stands where other screens have their header.
  return (
    <View style={[styles.fill, { paddingTop: useSafeAreaInsets().top }]}>
      <SearchArea autoFocus={!keyword.searchTerm} visit={visit} />
    </View>
  );
}

/** Shows what a search link of the site leads to, in any tab. */
export function SearchScreen() {
  const { searchQuery, hide_search_field: hasNoField } = useParams(Routes.SEARCH__SEARCH);
  const [visit] = useState(createSearchVisit);

  // Before the screen shows: nobody sees the history first.
  useLayoutEffect(() => {
    // An empty query or the bare address of the site asks for nothing, and the visit stays as it
    // began.
    if (searchQuery && searchQuery !== WebRoutes.PROD_SITE) visit.getState().choose(linkedSearch(searchQuery));
  }, [searchQuery, visit]);

  return <SearchArea autoFocus={!searchQuery} hasNoField={hasNoField === true} visit={visit} />;
}

/**
 * The visit comes from the screen, because the screens themselves start searches in it.
 */
type SearchAreaProps = { visit: ReturnType<typeof createSearchVisit>; autoFocus: boolean; hasNoField?: boolean };

function SearchArea({ visit, autoFocus, hasNoField }: SearchAreaProps) {
  // Without a selector, each change of the visit renders the area again. The field depends on
  // that, since its value is the visit's text.
  const { contentType, text, search, suggestions, ...operations } = useStore(visit);
  const field = useRef<TextInput>(null);
  const { width } = useResponsiveDimensions();
  // The height is null while no keyboard is up; the back button shows only beside an open one.
  const isTyping = useKeyboardHeight() !== null;
  const { openAbove, openInstead } = useElsewhere();

  // The visit's own end is returned as the cleanup, so React calls it when the screen goes.
  useEffect(() => {
    crashReporter.event('Search_VIEWED');
    return visit.getState().end;
  }, [visit]);

  // Scanned numbers, recent terms and suggestions all come through here, and each may be chosen
  // while the keyboard still covers the results.
  function choose(choice: ChosenSearch) {
    Keyboard.dismiss();
    operations.choose(choice);
  }

  // Emptying counts as typing, so the content below follows the text. The focus lets the next
  // words be typed at once.
  function clear() {
    operations.type('');
    field.current?.focus();
  }

  /** Back from a page of the site, the customer finds no words with the wrong results below them. */
  function leaveFor(screen: Elsewhere) {
    // Without a field there is nothing to come back to.
    if (hasNoField) return openInstead(screen);
    // Read at the moment of leaving, not from the last render. Only a web page opened by a
    // handed-over search gets its own way back, to the home screen; the other params of that page
    // are kept.
    const { isHandedOver } = visit.getState();
    if (screen.route === Routes.WEBVIEW__WITH_SESSION && isHandedOver) {
      openAbove({ ...screen, params: { ...screen.params, onPressBack: returnHome } });
    } else openAbove(screen);
    // This also makes the visit forget the search, so a later CANCEL doesn't bring back one that
    // has opened another screen.
    operations.showHistory();
  }

  return (
    <ScreenContainer>
      {!hasNoField && (
        <SearchFieldHeader
          autoFocus={autoFocus}
          closeKeyboardOnCancel
          inputRef={field}
          onBarcodeScannedSuccess={(ean) => choose({ searchTerm: ean })}
          onChange={operations.type}
          onPressCancelButton={operations.cancel}
          onReset={clear}
          onSubmit={operations.submit}
          showBackButton={isTyping}
          style={{ paddingHorizontal: CONTENT_HORIZONTAL_PADDING(width) }}
          value={text}
        />
      )}
      <View style={[styles.fill, hasNoField && styles.belowHeader]}>
        {contentType === SearchContentType.HISTORY && (
          <SearchPanelScroll>
            <RecentSearches onPressItem={(term) => choose({ searchTerm: term })} />
            <RecentlyViewedItems shouldGetBookInfo sourcePage={LL_SEARCH_SOURCE} />
          </SearchPanelScroll>
        )}
        {contentType === SearchContentType.AUTOCOMPLETE && (
          <SearchAutocomplete onSelectAutocomplete={choose} rows={suggestionRows({ suggestions, text })} />
        )}
        {contentType === SearchContentType.RESULTS && (
          <SearchResultsWithFilter openInstead={leaveFor} search={search} />
        )}
      </View>
    </ScreenContainer>
  );
}

/**
 * The web page goes first, so that it no longer lies over the search when the home screen comes
 * up.
 */
function returnHome() {
  pop();
  navigate(Routes.HOME__MAIN);
}

const styles = StyleSheet.create({
  fill: { flex: 1, backgroundColor: theme.palette.white },
  belowHeader: { marginTop: theme.spacing(1.5) },
});
