/*
 * The product page's wish list button. As long as the product is in no list, a press adds it to
 * the default list; once it is in one, or when there is no default list, a press opens the sheet
 * with the lists. Membership, changes and the sheets come from useListsOf, which also tells about
 * failures, so only successes are told here. On mounting and whenever the customer changes, the
 * lists and the product's place in them are asked for, so that the label is right before the first
 * press.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import type { BookModel } from '#/catalog/bookModel';
import type { ReviewsSummary } from '#/catalog/reviews/productReviews';
import { LL_ADD_TO_LIST } from '#/core/analytics/events';
import { report } from '#/core/analytics/report';
import { useCustomer } from '#/customer/customer';
import { icons } from '#/ui/assets/icons';
import { Button } from '#/ui/buttons/Button';
import { useBusy } from '#/ui/buttons/useBusy';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { testIdOf } from '#/ui/text/testId';
import { theme } from '#/ui/theme/theme';
import { showActionToast, showSavedToWishlistToast } from '#/ui/toasts/toasts';
import { usePageToast } from '#/ui/toasts/usePageToast';
import { useWishListContext, wasInList, wishListsSelector } from '../WishListContext';
import { isGuestAskedToSignIn, useListsOf } from './useListsOf';

type AddToWishListButtonProps = { product: BookModel; reviews?: ReviewsSummary };

const TOAST_OFFSET = 64;

/** Puts a product into the customer's default list, and from then on lets the customer pick other lists for it. */
export function AddToWishListButton({ product, reviews }: AddToWishListButtonProps) {
  const { ean } = product;
  const atgUserId = useCustomer(({ atgProfile }) => atgProfile?.atgUserId);
  const toast = usePageToast();
  const { isBusy, run } = useBusy();
  const { isInList, refresh, add, choose, sheets } = useListsOf(ean);

  // An effect event, so it calls the latest refresh without making the effect run at each render.
  // The lists are loaded only if the context has none yet, but the product's membership is asked
  // for every time.
  const begin = useEffectEvent(() => {
    const { wishList, getWishLists } = useWishListContext.getState();
    if (!wishList.data) getWishLists('nobody');
    refresh();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: every customer has lists of their own
  useEffect(() => begin(), [atgUserId]);

  // Without a default list, whether none is marked or the lists couldn't be had, the customer is
  // sent to the sheet to choose or create one.
  async function addToDefaultList() {
    const defaultList = await findDefaultList();
    if (!defaultList) return choose();
    const outcome = await add(defaultList.id);
    // The reason has already been told by add.
    if (outcome.kind !== 'done') return;
    const name = defaultList.name || 'wishlist';
    // A product that was there before still ends as done, but it gets another toast and isn't
    // reported as an addition. Both toasts offer a way to the sheet.
    if (wasInList(outcome)) {
      const action = { label: 'CHANGE', onPress: choose, offset: TOAST_OFFSET };
      showActionToast({ toast, primary: 'Already in', secondary: name, ...action });
    } else {
      showSavedToWishlistToast(name, choose, toast, TOAST_OFFSET, false);
      reportAdded(product, reviews);
    }
  }

  // The guest check comes first, so that nothing opens or is sent for a guest. Only the addition
  // runs under the busy state; opening the sheet doesn't need it.
  async function press() {
    if (isGuestAskedToSignIn()) return;
    if (isInList) return choose();
    await run(addToDefaultList);
  }

  return (
    <>
      <Button
        icon
        // Who has just signed in may press again at once.
        key={atgUserId}
        onPress={press}
        showSpinner={isBusy}
        testID={`addPdpToWishlist_addToWishlistButton_${testIdOf(product.name)}`}
        variant="outlined"
      >
        {isInList ? (
          <Icon color={theme.palette.moderateRed} size={20} source={icons.favorite} />
        ) : (
          <Icon color={theme.palette.primaryGreen} size={20} source={icons.addWishlist} />
        )}
        <Text style={styles.label}>{isInList ? 'Change Wishlist' : 'Add to Wishlist'}</Text>
      </Button>
      {sheets}
    </>
  );
}

/**
 * The state is read a second time after the wait, because the wishList taken at the start is still
 * the one from before the load.
 */
async function findDefaultList() {
  const { wishList, getWishLists } = useWishListContext.getState();
  if (!wishList.data) await getWishLists();
  return wishListsSelector(useWishListContext.getState()).find((list) => list.default);
}

/**
 * A product without ratings is reported with a starRating of 0.
 */
const reportAdded = ({ parentFormat, name, ean }: BookModel, reviews?: ReviewsSummary) =>
  report(LL_ADD_TO_LIST, {
    productFormat: parentFormat,
    productTitle: name,
    productId: ean,
    starRating: reviews?.ratings ?? 0,
  });

const styles = StyleSheet.create({
  label: {
    ...theme.typography.button.regular,
    color: theme.palette.grey1,
    marginLeft: theme.spacing(1),
    textTransform: 'uppercase',
  },
});
