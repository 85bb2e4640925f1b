/*
 * Shows the books of one list, found in the store by the route's collectionId. Library picks
 * between two views: the books, with editing when the list is the customer's own, or
 * UnknownCollection, which loads the customer's lists. Once that load brings the list into the
 * store, the selector in Library finds it and the books take over.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { storeBackDoor } from '#/core/store/backDoor';
import type { RootState } from '#/core/store/rootState';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { useParams } from '#/navigation/useParams';
import { imageAssets } from '#/ui/assets/imageAssets';
import { NothingToShow } from '#/ui/screens/NothingToShow';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { UntilLoaded } from '#/ui/screens/UntilLoaded';
import { useLoaded } from '#/ui/screens/useLoaded';
import { theme } from '#/ui/theme/theme';
import { BookList } from '../bookList/BookList';
import { useListHeader } from '../bookList/useListHeader';
import { CollectionListCta } from './CollectionListCta';
import type { Collection } from './collection';
import { fetchCollectionsAction } from './collectionActions';
import { bookListOf, isMyCollectionSelector } from './collectionSelectors';
import { useCollectionChanges } from './useCollectionChanges';

/**
 * The title stands in the header while the list isn't known. After that, the list's own name is
 * used.
 */
declare module '#/navigation/routes' {
  interface RouteParams {
    [Routes.MY_BOOKS__LIST]: { collectionId: string; title?: string; startAsList?: boolean };
  }
}

/** A list of books that the customer or another reader has made. */
export function Library() {
  const { collectionId = '', title = '' } = useParams(Routes.MY_BOOKS__LIST);
  const known = useSelector(({ nodeJs }: RootState) => nodeJs.collections.list[collectionId]);
  // Setting state while rendering makes React drop this pass and render again at once. The check
  // that known differs from shown ends the repetition.
  const [shown, setShown] = useState(known);
  // One that has been deleted stays until its page has closed.
  if (known && known !== shown) setShown(known);
  // The id is compared because shown may still hold the list of an earlier route. If "b" is kept
  // and the route now asks for an unknown "n", the page must not show b's books.
  if (shown?.id !== collectionId) return <UnknownCollection id={collectionId} title={title} />;
  // The key mounts the view afresh for another list, so that isMine and isEditing don't carry
  // over.
  return <BooksOfCollection collection={shown} key={collectionId} />;
}

function BooksOfCollection({ collection }: { collection: Collection }) {
  const { id, name, books } = collection;
  const { startAsList } = useParams(Routes.MY_BOOKS__LIST);
  // The state keeps the answer of the first render. When the customer deletes the list, it leaves
  // their lists in the store, but the page keeps its form until it has closed.
  const [isMine] = useState(useSelector((state: RootState) => isMyCollectionSelector(state, { collectionId: id })));
  const { isBusy, update } = useCollectionChanges();
  const [isEditing, setIsEditing] = useState(false);
  useListHeader(
    name,
    isMine && (
      <CollectionListCta
        collection={collection}
        isEditing={isEditing}
        onToggleEditing={() => setIsEditing(!isEditing)}
      />
    ),
  );

  // With one book left, its removal empties the list, so editing ends too. A null book stands for
  // removal, as withChanges in collectionActions.ts reads it.
  function remove(ean: string) {
    if (Object.keys(books).length === 1) setIsEditing(false);
    update(id, { books: { [ean]: null } });
  }
  return (
    <BookList
      books={bookListOf(books)}
      editing={
        isMine && {
          isEditing,
          onEnd: () => setIsEditing(false),
          isBusy,
          onRemove: remove,
          addLabel: 'Add to this List',
          onAdd: () => navigate(Routes.MY_BOOKS__ADD_TO_LIST, { collectionId: id }),
        }
      }
      isPublic={collection.public}
      startAsList={startAsList}
      title={name}
    />
  );
}

/** The phone may not have heard of the list yet. */
function UnknownCollection({ id, title }: { id: string; title: string }) {
  // A list that is still missing after a successful load counts as gone, whereas a failed load
  // offers another try.
  const dispatch = useDispatch<typeof storeBackDoor.dispatch>();
  const { data: isLoaded, retry } = useLoaded(id, async () => (await dispatch(fetchCollectionsAction())) || null);
  useListHeader(title);
  return (
    <ScreenContainer>
      <UntilLoaded data={isLoaded} onRetry={retry} title="This list couldn't be loaded." />
      {isLoaded && (
        <NothingToShow
          picture={imageAssets.bookStack}
          style={styles.nothing}
          testID="noList"
          title="This list no longer exists."
        />
      )}
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({ nothing: { justifyContent: 'center', padding: theme.spacing(4) } });
