import { StyleSheet, View } from 'react-native';
import { useWishListContext } from '#/library/wishlists/WishListContext';
import { Routes } from '#/navigation/routes';
import { push } from '#/navigation/service';
import { LoadFailure } from '#/ui/screens/LoadFailure';
import { Placeholder, PlaceholderBlock } from '#/ui/screens/Placeholder';
import { CtaButton } from '#/ui/sections/CtaButton';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { AccountSection } from './AccountSection';
import { ROW_HEIGHT, WishLists } from './WishLists';

const SHOWN_LISTS = 2;

const loadLists = () => useWishListContext.getState().getWishLists();

/** The first of the customer's wish lists. */
export function ProfileWishLists() {
  const lists = useWishListContext(({ wishList }) => wishList.data);
  const count = lists?.size ?? 0;
  return (
    <AccountSection
      link={
        count > 1 && (
          <CtaButton
            customAccessibilityLabel={`See all (${count}) wishlist`}
            onPress={() => push(Routes.WISHLIST__MY_LISTS)}
            testID="accountScreen_wishlistsButton"
            title={`See all (${count})`}
          />
        )
      }
      title="Wishlists"
      titleId="accountScreen_wishlistsHeader"
    >
      <View style={styles.content}>
        {lists === undefined && <Outlines />}
        {lists === null && <LoadFailure isSection onRetry={loadLists} title="Your wishlists couldn't be loaded." />}
        {lists && count === 0 && (
          <Text style={styles.text}>You have no wishlists yet. Open a book and add it to your first one.</Text>
        )}
        {lists && <WishLists isSideBySide listIds={[...lists.keys()].slice(0, SHOWN_LISTS)} />}
      </View>
    </AccountSection>
  );
}

const Outlines = () => (
  <Placeholder>
    <PlaceholderBlock height={ROW_HEIGHT} width="100%" />
  </Placeholder>
);

const { palette, typography } = theme;

const styles = StyleSheet.create({
  content: { minHeight: ROW_HEIGHT },
  text: { ...typography.body2, lineHeight: 20, color: palette.grey2 },
});
