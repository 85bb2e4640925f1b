/*
 * Shows one reader's lists of books under a filter bar, and for the customer's own lists also a
 * bottom button that opens CreateListModal. The route's member uid decides whose lists are read
 * from the store and which ones fetchCollectionsAction loads. Lists already in the store show at
 * once, while the load's result decides what stands in their place when there are none. The
 * filter's choice is local state, applied to the lists on each render. A newly created list leads
 * on to its own page.
 */
import { useNavigation } from '@react-navigation/native';
import { FlashList } from '@shopify/flash-list';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { yarnixProfileSelector } from '#/community/members/selectors';
import type { storeBackDoor } from '#/core/store/backDoor';
import type { RootState } from '#/core/store/rootState';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { useParams } from '#/navigation/useParams';
import { BottomBar } from '#/ui/buttons/BottomBar';
import { Button } from '#/ui/buttons/Button';
import { ListCell } from '#/ui/lists/ListCell';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { useLoaded } from '#/ui/screens/useLoaded';
import { EmptyListPlaceholder } from '#/ui/sections/EmptyListPlaceholder';
import { Text } from '#/ui/text/Text';
import { getContentContainerStyle, useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';
import { useListHeader } from '../bookList/useListHeader';
import { CollectionItem } from './CollectionItem';
import { CollectionsFilterbar } from './CollectionsFilterbar';
import { CreateListModal } from './CreateListModal';
import { fetchCollectionsAction } from './collectionActions';
import { allByDate, chosenCollections } from './collectionChoice';
import { getAllCollectionsSelector, isBusyMyCollectionsSelector } from './collectionSelectors';
import { NoCollections } from './NoCollections';

/**
 * Merges this route's parameters into the shared RouteParams interface, so that useParams below
 * knows their types. It exists for the type checker alone and does nothing at run time.
 */
declare module '#/navigation/routes' {
  interface RouteParams {
    [Routes.MY_BOOKS__COLLECTIONS_LIST]: {
      /** Whose lists they are; without it, the customer's own. */
      yarnix_member_uid?: string;
    };
  }
}

/** The lists of books that the customer or another reader has made. */
export function CollectionsListScreen() {
  // Without a uid the id is falsy, which makes isLocal true and lets fetchCollectionsAction load
  // the customer's own lists.
  const { yarnix_member_uid: memberId = '' } = useParams(Routes.MY_BOOKS__COLLECTIONS_LIST);
  const isLocal = !memberId;
  const { name } = useSelector((state: RootState) => yarnixProfileSelector(state, { yarnixId: memberId }));
  const lists = useSelector((state: RootState) => getAllCollectionsSelector(state, { isLocal, yarnixId: memberId }));
  const dispatch = useDispatch<typeof storeBackDoor.dispatch>();
  // The action gives false when loading failed. That becomes null here, because NoCollections
  // tells null (failed) from undefined (still loading).
  const { data: isLoaded, retry } = useLoaded(
    memberId,
    async () => (await dispatch(fetchCollectionsAction(memberId))) || null,
  );
  const isBusy = useSelector(isBusyMyCollectionsSelector);
  const navigation = useNavigation();
  const { width } = useResponsiveDimensions();
  const [choice, setChoice] = useState(allByDate);
  const [isCreating, setIsCreating] = useState(false);
  const shown = chosenCollections(lists, choice);
  // A member whose name isn't in the store yet gets plain "Lists" in both places, so no half-built
  // title shows up.
  const heading = isLocal ? 'Created Lists' : name ? `${name} Lists` : 'Lists';
  useListHeader(isLocal ? heading : name ? `${name}'s Lists` : 'Lists');

  // An empty result has two causes: with lists in the store, the filter has left none of them,
  // otherwise NoCollections explains why there are none. The count stays undefined until the load
  // has succeeded or the store has lists, so that a 0 isn't shown too early. The button's spinner
  // waits for isLoaded to be true, which keeps the first load from making it look as if a list
  // were being created.
  return (
    <ScreenContainer bottom>
      <FlashList
        CellRendererComponent={ListCell}
        ItemSeparatorComponent={Line}
        ListEmptyComponent={
          lists.length > 0 ? (
            <EmptyListPlaceholder description="Choose another kind above." title="You have no such list." />
          ) : (
            <NoCollections isLoaded={isLoaded} isLocal={isLocal} onRetry={retry} />
          )
        }
        ListHeaderComponent={
          <View style={styles.header}>
            <Text accessibilityRole="header" style={styles.heading}>
              {heading}
            </Text>
            <CollectionsFilterbar
              applyFilter={setChoice}
              count={isLoaded || lists.length > 0 ? shown.length : undefined}
              isEmpty={lists.length === 0}
              isLocal={isLocal}
            />
          </View>
        }
        contentContainerStyle={getContentContainerStyle(width)}
        data={shown}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <CollectionItem collection={item} />}
      />
      {isLocal && (
        <BottomBar>
          <Button
            center
            large
            onPress={() => setIsCreating(true)}
            showSpinner={isLoaded === true && isBusy}
            variant="contained"
          >
            Create a new list
          </Button>
        </BottomBar>
      )}
      <CreateListModal
        isOpen={isCreating}
        onDismiss={() => setIsCreating(false)}
        onSuccess={(collectionId, title) => {
          // The customer may have gone on meanwhile.
          if (navigation.isFocused()) navigate(Routes.MY_BOOKS__LIST, { collectionId, title });
        }}
      />
    </ScreenContainer>
  );
}

/**
 * Stands outside the component so that it stays the same component type from render to render.
 * Defined inside, it would make React mount the separators anew each time.
 */
const Line = () => <View style={styles.line} />;

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  header: { gap: spacing(1), paddingBottom: spacing(1) },
  heading: { ...typography.heading2, color: palette.grey1 },
  line: { height: 1, backgroundColor: palette.disabledGrey },
});
