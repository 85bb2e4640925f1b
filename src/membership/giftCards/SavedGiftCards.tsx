/*
 * Lists the saved gift cards, one row each, or shows an empty state whose button opens the gift
 * card shop in a web view.
 */
import { StyleSheet, View } from 'react-native';
import { WebRoutes } from '#/core/links/webRoutes';
import type { AtgGiftCard } from '#/customer/account/atgProfile';
import { Params, Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { imageAssets } from '#/ui/assets/imageAssets';
import { Button } from '#/ui/buttons/Button';
import { NothingToShow } from '#/ui/screens/NothingToShow';
import { theme } from '#/ui/theme/theme';
import { SavedGiftCard } from './SavedGiftCard';

/** The cards that the account keeps, or where to get one. */
export function SavedGiftCards({ cards }: { cards: AtgGiftCard[] }) {
  // Expects an array: the caller has to hold back while the cards are undefined, or reading the
  // length would throw.
  if (cards.length === 0) return <NoGiftCards />;
  // Each row keeps its own open question and busy state. Keying by giftCardId ties these to the
  // card, so when one row goes, its state doesn't slip to the next card.
  return (
    <View style={styles.list}>
      {cards.map((card) => (
        <SavedGiftCard card={card} key={card.giftCardId} />
      ))}
    </View>
  );
}

const shop = () => navigate(Routes.WEBVIEW__WITH_SESSION, { [Params.WEB_ROUTE]: WebRoutes.SHOP_GIFT_CARDS });

const NoGiftCards = () => (
  <NothingToShow
    description="Add your gift cards here for easy access in checkout."
    picture={imageAssets.emptyCard}
    pictureSize={200}
    title="No Saved Gift Cards"
  >
    <Button linkGreen onPress={shop}>
      Shop gift cards
    </Button>
  </NothingToShow>
);

const styles = StyleSheet.create({ list: { borderTopWidth: 1, borderColor: theme.palette.disabledGrey } });
