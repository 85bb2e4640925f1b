/*
 * Shows one list by joining two sources: the store, which knows the lists and their entries, and a
 * visit, which holds the product rows. Each change of the list is passed to the visit, and the
 * page then picks between products, outlines, emptiness, a missing list and a failed load. A
 * change of customer or list mounts the page anew, with a visit of its own.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import { useCustomer } from '#/customer/customer';
import { Routes } from '#/navigation/routes';
import { useParams } from '#/navigation/useParams';
import { ProductOutlines } from '#/search/list/ProductOutlines';
import { imageAssets } from '#/ui/assets/imageAssets';
import { uppermostToasts } from '#/ui/overlays/sheetToasts';
import { LoadFailure } from '#/ui/screens/LoadFailure';
import { NothingToShow } from '#/ui/screens/NothingToShow';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { useUpToDate } from '#/ui/screens/useUpToDate';
import { useWhileOpen } from '#/ui/screens/useWhileOpen';
import { theme } from '#/ui/theme/theme';
import { useToast } from '#/ui/toasts/ToastHost';
import { showErrorToast } from '#/ui/toasts/toasts';
import { loadWishLists, useWishListContext } from '../WishListContext';
import { ListHeading } from './ListHeading';
import { LonelyList } from './LonelyList';
import { createListVisit } from './listVisit';
import { useListHeader } from './useListHeader';
import { useShownList } from './useShownList';
import { WishListProducts } from './WishListProducts';

declare module '#/navigation/routes' {
  interface RouteParams {
    [Routes.WISHLIST__DETAILS]: { wishlistId: string };
  }
}

/** The products of one wish list. */
export function WishListsDetails() {
  const { wishlistId = '' } = useParams(Routes.WISHLIST__DETAILS);
  const customer = useCustomer(({ atgProfile }) => atgProfile?.atgUserId);
  // Nothing of one list or customer is there for the next.
  return <ListPage id={wishlistId} isCustomer={Boolean(customer)} key={`${customer} ${wishlistId}`} />;
}

function ListPage({ id, isCustomer }: { id: string; isCustomer: boolean }) {
  const { lists, list, isGone } = useShownList(id);
  const toast = useToast();
  const whileOpen = useWhileOpen();
  // Made in the state's initializer, so that one visit lasts as long as the page and isn't
  // replaced at a render.
  const [visit] = useState(() =>
    createListVisit(id, (problem) => showErrorToast(problem, uppermostToasts(toast)), whileOpen('customer')),
  );
  const { rows, isComplete, hasFailed, follow, drop } = useStore(visit);
  useListHeader(id, visit);

  useEffect(() => {
    if (list) follow(list);
  }, [list, follow]);
  // The effect returns drop as its cleanup, so the visit is dropped when the page goes.
  useEffect(() => drop, [drop]);

  useUpToDate((isReturn) => {
    // On the first showing the lists are loaded only if the store has none; on a return they are
    // always loaded again, and the visit is renewed as well.
    if (isReturn || !useWishListContext.getState().wishList.data) loadWishLists();
    if (isReturn) visit.getState().renew();
  });

  // Undefined lists are still to come, whereas null stands for a load that failed. Without a
  // customer nothing is awaited, so the outlines don't stay for good.
  const isAwaited = isCustomer && lists === undefined;
  function content() {
    // A list that is at hand is shown in spite of the failure.
    if (isCustomer && lists === null && !list) {
      return <LoadFailure onRetry={loadWishLists} title="Your lists couldn't be loaded." />;
    }
    if (isAwaited) return <ProductOutlines />;
    if (isGone) return <GoneList />;
    // No rows alone doesn't make a list empty. With 3 items announced and none loaded yet, the
    // products' outlines are shown; only a finished visit or a count of 0 leads to the lonely
    // list.
    if (!list || (rows.length === 0 && (isComplete || list.numOfItems === 0))) return <LonelyList />;
    // A failure takes the whole page only if there are no rows. Once some are there, they stay,
    // and the product list is told of the failure.
    if (rows.length > 0 || !hasFailed) return <WishListProducts count={list.numOfItems} visit={visit} />;
    return <LoadFailure onRetry={() => follow(list)} title="This list couldn't be loaded." />;
  }

  return (
    <ScreenContainer style={styles.page}>
      {list && <ListHeading isPublic={list.isPublic} name={list.name} />}
      <View style={styles.fill}>{content()}</View>
    </ScreenContainer>
  );
}

const GoneList = () => (
  <NothingToShow
    picture={imageAssets.bookStack}
    style={styles.gone}
    testID="goneList"
    title="This list no longer exists."
  />
);

const styles = StyleSheet.create({
  page: { backgroundColor: theme.palette.lightGrey },
  fill: { flex: 1 },
  gone: { justifyContent: 'center' },
});
