import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { Keyboard, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import { useRecentlyViewed } from '#/catalog/recentlyViewed';
import { useCustomer } from '#/customer/customer';
import { DiscoveryHomeDetails } from '#/home/HomeCardList';
import { isHomeOpen } from '#/home/HomeContext';
import { MembershipHome } from '#/membership/drawer/MembershipHome';
import { backButton } from '#/platform/backButton';
import { crashReporter } from '#/platform/crashReporter';
import { useBrowseContext } from '#/search/BrowseContext';
import { SearchFieldHeader } from '#/search/SearchFieldHeader';
import type { ChosenSearch } from '#/search/tab/searchVisit';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { CONTENT_HORIZONTAL_PADDING, useResponsiveDimensions } from '#/ui/theme/metrics';
import { DiscoverySubheader } from './DiscoverySubheader';
import { createHomeSearch } from './homeSearch';
import { PhoneNumberPrompt } from './PhoneNumberPrompt';
import { usePushMessages } from './pushMessages';
import { SearchPanel } from './SearchPanel';

/** The first screen of the app: the shop window, below a search field that takes over the screen when it is touched. */
export function Discovery() {
  const [search] = useState(createHomeSearch);
  const isSearching = useStore(search.mode, (mode) => mode.isSearching);
  const words = useStore(search.words);
  const { width } = useResponsiveDimensions();
  const userId = useCustomer(({ atgProfile }) => atgProfile?.atgUserId);
  // Who is still being signed in looks at their own page already, and stays where they are on it.
  const isAwaited = useRef(useCustomer.getState().isReturning);
  const page = useRef<ScrollViewInstance>(null);
  const isInSight = useIsFocused();
  usePushMessages(isInSight);

  // Another customer begins at the top, with products of their own.
  useEffect(() => {
    if (isAwaited.current && !userId) return;
    if (!isAwaited.current) page.current?.scrollTo({ y: 0, animated: false });
    isAwaited.current = false;
    // The gateway remembers them from earlier visits.
    useRecentlyViewed.getState().getRecentlyViewed(undefined, () => (isHomeOpen() ? 'home' : 'nobody'));
  }, [userId]);

  useEffect(() => {
    crashReporter.event('Discovery_VIEWED');
    // The departments' page then opens at once.
    const { getBrowseTopNavDetails, getHighlights } = useBrowseContext.getState();
    getBrowseTopNavDetails('nobody').then(getHighlights);
    const keyboard = Keyboard.addListener('keyboardDidHide', search.clear);
    return () => {
      keyboard.remove();
      search.end();
    };
  }, [search]);

  // The Back button leaves the search, not the app.
  const isCovered = isSearching && isInSight;
  useEffect(() => {
    if (!isCovered) return;
    return backButton.cover(() => {
      Keyboard.dismiss();
      search.leave();
    });
  }, [isCovered, search]);

  function choose(choice: ChosenSearch) {
    search.search(choice);
    Keyboard.dismiss();
  }

  function cancel() {
    search.leave();
    page.current?.scrollTo({ y: 0, animated: false });
  }

  // The field keeps its place in the tree, and with it the focus and the keyboard.
  return (
    <ScreenContainer>
      <ScrollContainer
        autoScroll={false}
        contentContainerStyle={isSearching && styles.still}
        scrollRef={(scrollView) => {
          page.current = scrollView;
        }}
        withoutHorizontalPadding
        withoutVerticalPadding
      >
        <View style={{ paddingHorizontal: CONTENT_HORIZONTAL_PADDING(width) }} testID="homepage_searchFieldHeader">
          <SearchFieldHeader
            autoFocus={false}
            closeKeyboardOnCancel
            onBarcodeScannedSuccess={(searchTerm) => choose({ searchTerm })}
            onChange={search.type}
            onFocus={search.enter}
            onPressCancelButton={cancel}
            onReset={() => search.type('')}
            onSubmit={search.submit}
            showBackButton={isSearching}
            value={words.text}
          />
        </View>
        {isSearching ? (
          <SearchPanel onChoose={choose} words={words} />
        ) : (
          <View style={[styles.window, { paddingHorizontal: CONTENT_HORIZONTAL_PADDING(width) }]}>
            <DiscoverySubheader />
            <DiscoveryHomeDetails />
          </View>
        )}
      </ScrollContainer>
      <PhoneNumberPrompt isSearching={isSearching} />
      {!isSearching && <MembershipHome />}
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  window: { flexGrow: 1 },
  // What stands below the field scrolls by itself.
  still: { flexShrink: 1, flexBasis: 0 },
});
