/*
 * Shows one store's page: its details on top, its coming events below, all in a single scrolling
 * list. useShownStore decides which store that is; StorePage then loads details and events side by
 * side but holds the events back until the details have settled. The loaded name is written into
 * the route's parameters, where NoDetails reads it to show a heading while details are still on
 * their way. Without a store id, the screen shows either outlines or an invitation to find a
 * store.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Params, Routes } from '#/navigation/routes';
import { useParams } from '#/navigation/useParams';
import { crashReporter } from '#/platform/crashReporter';
import { EventList } from '#/stores/events/EventList';
import { useStoreEvents } from '#/stores/events/useStoreEvents';
import { useStoreDetails } from '#/stores/useStoreDetails';
import { LoadFailure } from '#/ui/screens/LoadFailure';
import { Placeholder, PlaceholderBlock } from '#/ui/screens/Placeholder';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { LONG_PATIENCE_MS, useInTime } from '#/ui/screens/useInTime';
import { CtaButton } from '#/ui/sections/CtaButton';
import { HeaderBodyText } from '#/ui/sections/HeaderBodyText';
import { SectionContainer } from '#/ui/sections/SectionContainer';
import { theme } from '#/ui/theme/theme';
import { StoreDetailsView } from './StoreDetailsView';
import { NoStore, StoreTooltip } from './StoreTooltip';
import { useShownStore } from './useShownStore';

type StoreParams = {
  /** Without it the screen shows the customer's own store, or the nearest. */
  store_id?: string;
  /**
   * Shown as a heading until the details arrive; useStoreName writes it again from the loaded
   * store.
   */
  store_name?: string;
};

/**
 * Merges these routes into the shared RouteParams interface. All four take the same parameters, so
 * reading them under one route's name fits the others too.
 */
declare module '#/navigation/routes' {
  interface RouteParams {
    [Routes.MY_QF__STORE_DETAILS]: StoreParams;
    [Routes.HOME__STORE_DETAILS]: StoreParams;
    [Routes.CART__STORE_DETAILS]: StoreParams;
    [Routes.STORE_DETAILS]: StoreParams;
  }
}

/** A store, and what takes place there. */
export function MyQfStores() {
  const { storeId, isGuess } = useShownStore();
  // Kept here rather than in StorePage, so a dismissed tooltip stays away while this screen is
  // mounted, even if the store changes.
  const [isTooltipDismissed, setIsTooltipDismissed] = useState(false);
  useEffect(() => crashReporter.event('StoreDetails_VIEWED', {}), []);
  // Matters only when storeId is empty. A guess without an id means that the search has ended and
  // found nothing, hence the invitation; otherwise the search is still running, hence the
  // outlines.
  const noStore = isGuess ? (
    <NoStore />
  ) : (
    <ScrollContainer>
      <StoreOutlines />
    </ScrollContainer>
  );
  const tooltip = isGuess && !isTooltipDismissed && <StoreTooltip onDismiss={() => setIsTooltipDismissed(true)} />;
  return <ScreenContainer>{storeId ? <StorePage storeId={storeId} tooltip={tooltip} /> : noStore}</ScreenContainer>;
}

function StorePage({ storeId, tooltip }: { storeId: string; tooltip: ReactNode }) {
  const { store, status, reload } = useStoreDetails(storeId, { isAnew: true });
  // A failure is passed on as null, not undefined, because only undefined counts as still waiting
  // in the comparison at the end. Without that, a store that fails to load would look the same as
  // one that is loading.
  const isStoreKnown = useInTime(store ?? (status === 'failed' ? null : undefined), LONG_PATIENCE_MS) !== undefined;
  const loaded = useStoreEvents(storeId);
  // Until the store has settled, the list pretends to be empty and loading, so EventList draws its
  // placeholder. hasFailed must be cleared as well, since EventList checks for failure before
  // loading.
  const list = isStoreKnown ? loaded : { ...loaded, events: [], hasFailed: false, isLoading: true };
  useStoreName(store?.name);
  const [isExpanded, setIsExpanded] = useState(false);
  // The same screen serves several tabs; the route's name tells whether an event should open in
  // the cart's tab.
  const isInCart = useRoute().name === Routes.CART__STORE_DETAILS;
  const label = isExpanded ? 'See Less' : 'See More';
  const hasEvents = list.events.length > 0;
  return (
    <EventList
      header={
        <View style={styles.page}>
          {tooltip}
          {store ? <StoreDetailsView store={store} /> : <NoDetails hasFailed={status === 'failed'} onRetry={reload} />}
          {/* Nobody can say before how high the store's part gets. */}
          {isStoreKnown && (
            <SectionContainer
              ctaButton={
                hasEvents ? (
                  <CtaButton
                    customAccessibilityLabel={`${label} Upcoming Events`}
                    onPress={() => setIsExpanded(!isExpanded)}
                    title={label}
                  />
                ) : undefined
              }
              last
              title="Upcoming Events"
            />
          )}
        </View>
      }
      isInCart={isInCart}
      isShort={!isExpanded}
      key={storeId}
      list={list}
      onRefresh={() => Promise.all([reload(), list.reload()])}
    />
  );
}

function NoDetails({ hasFailed, onRetry }: { hasFailed: boolean; onRetry: () => Promise<void> }) {
  const { [Params.STORE_NAME]: expectedName } = useParams(Routes.STORE_DETAILS);
  // A failure wins over the expected name: the customer gets a retry instead of outlines that
  // would stay for good.
  if (hasFailed) {
    return <LoadFailure isSection onRetry={onRetry} title="Store failed to load. Please try again later." />;
  }
  return <StoreOutlines name={expectedName} />;
}

/** A store whose name may be known already. */
const StoreOutlines = ({ name }: { name?: string }) => (
  <View>
    {name && <HeaderBodyText header={name} />}
    <Placeholder style={styles.outlines}>
      {!name && <PlaceholderBlock height={25} width="60%" />}
      <PlaceholderBlock height={36} width="35%" />
      <View style={styles.columns}>
        <PlaceholderBlock height={68} width="45%" />
        <PlaceholderBlock height={68} width="45%" />
      </View>
      <PlaceholderBlock height={48} width="100%" />
    </Placeholder>
  </View>
);

/** The header of the next screen leads back to the store by its name. */
function useStoreName(name?: string) {
  const navigation = useNavigation();
  useEffect(() => {
    // While the name is unknown nothing is written, so a name that came with the route isn't wiped
    // out during loading.
    if (name) navigation.setParams({ [Params.STORE_NAME]: name } as never);
  }, [name, navigation]);
}

const { spacing } = theme;

const styles = StyleSheet.create({
  page: { gap: spacing(4) },
  outlines: { gap: spacing(2) },
  columns: { flexDirection: 'row', gap: spacing(2) },
});
