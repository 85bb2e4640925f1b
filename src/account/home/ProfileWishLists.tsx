/*
 * Shows up to two wish lists, with a link to all of them when there is more than one. Undefined
 * data draws outlines, null a failure that can be retried, and an empty map an invitation to start
 * a list. Only the ids go on to `WishLists`, whose items look up the lists themselves.
 */
import { StyleSheet, View } from 'react-native';
import { loadWishLists, useWishListContext } from '#/library/wishlists/WishListContext';
import { heightOfLists, WishListOutlines, WishLists } from '#/library/wishlists/WishLists';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { LoadFailure } from '#/ui/screens/LoadFailure';
import { CtaButton } from '#/ui/sections/CtaButton';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { AccountSection } from './AccountSection';

/**
 * Sets the outlines, the lists shown and the least height together, so that these three keep
 * matching.
 */
const SHOWN_LISTS = 2;

/** The first of the customer's wish lists. */
export function ProfileWishLists() {
  const lists = useWishListContext(({ wishList }) => wishList.data);
  // Zero also while loading and after a failure, which is why the text about having none tests
  // `lists` too. One list gives no link; two already give "See all (2)".
  const count = lists?.size ?? 0;
  return (
    <AccountSection
      link={
        count > 1 && (
          <CtaButton
            customAccessibilityLabel={`See all (${count}) wishlist`}
            onPress={() => navigate(Routes.WISHLIST__MY_LISTS)}
            testID="accountScreen_wishlistsButton"
            title={`See all (${count})`}
          />
        )
      }
      title="Wishlists"
      titleId="accountScreen_wishlistsHeader"
    >
      <View style={styles.content}>
        {lists === undefined && <WishListOutlines count={SHOWN_LISTS} />}
        {lists === null && <LoadFailure isSection onRetry={loadWishLists} title="Your wishlists couldn't be loaded." />}
        {lists && count === 0 && (
          <Text style={styles.text}>You have no wishlists yet. Open a book and add it to your first one.</Text>
        )}
        {lists && <WishLists listIds={[...lists.keys()].slice(0, SHOWN_LISTS)} />}
      </View>
    </AccountSection>
  );
}

const { palette, typography } = theme;

const styles = StyleSheet.create({
  // Whatever comes in place of the outlines, what stands below it stays where it is.
  content: { minHeight: heightOfLists(SHOWN_LISTS) },
  text: { ...typography.body2, lineHeight: 20, color: palette.grey2 },
});
