import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { removeGiftCardFromAccountAction } from '#/account/savedGiftCards';
import { WebRoutes } from '#/core/links/webRoutes';
import type { AtgGiftCard } from '#/customer/account/atgProfile';
import { Params, Routes } from '#/navigation/routes';
import { push } from '#/navigation/service';
import { icons } from '#/ui/assets/icons';
import { imageAssets } from '#/ui/assets/imageAssets';
import { Button } from '#/ui/buttons/Button';
import { Touchable } from '#/ui/buttons/Touchable';
import { useBusy } from '#/ui/buttons/useBusy';
import { Icon } from '#/ui/Icon';
import { Alert } from '#/ui/overlays/Alert';
import { NothingToShow } from '#/ui/screens/NothingToShow';
import { Spinner } from '#/ui/screens/Spinner';
import { theme } from '#/ui/theme/theme';
import { useToast } from '#/ui/toasts/ToastHost';
import { showErrorToast } from '#/ui/toasts/toasts';
import { GiftCardLine, spokenNameOfGiftCard } from './GiftCardLine';

/** The cards of the account, each with a way to take it off. */
export function SavedGiftCards({ cards }: { cards: AtgGiftCard[] }) {
  const [chosen, setChosen] = useState<AtgGiftCard | null>(null);
  const { busyWith, run } = useBusy();
  const toast = useToast();

  if (cards.length === 0) return <NoGiftCards />;

  async function remove(card: AtgGiftCard) {
    const problem = await removeGiftCardFromAccountAction(card);
    if (problem) showErrorToast(problem, toast);
  }

  return (
    <View style={styles.list}>
      {cards.map((card) => (
        <View key={card.giftCardId} style={styles.row}>
          <View style={styles.line}>
            <GiftCardLine amount={`$${card.giftCardBalance}`} number={card.giftCardNumber} />
          </View>
          {busyWith === card.giftCardId ? (
            <Spinner accessibilityLabel="loading" size="small" style={styles.icon} />
          ) : (
            <Touchable
              accessibilityLabel={`Remove ${spokenNameOfGiftCard(card.giftCardNumber)}`}
              hitSlop={12}
              onPress={() => setChosen(card)}
            >
              <Icon color={palette.supportingError} source={icons.delete} />
            </Touchable>
          )}
        </View>
      ))}
      <Alert
        buttons={[
          {
            title: 'Remove Gift Card',
            warning: true,
            onPress: () => chosen && run(() => remove(chosen), chosen.giftCardId),
          },
        ]}
        cancelText="Not now"
        description="Are you sure you want to remove this gift card from your account? The value will not be affected."
        isOpen={chosen !== null}
        onDismiss={() => setChosen(null)}
        title="Remove Card from Account"
      />
    </View>
  );
}

const shop = () => push(Routes.WEBVIEW__WITH_SESSION, { [Params.WEB_ROUTE]: WebRoutes.SHOP_GIFT_CARDS });

const NoGiftCards = () => (
  <NothingToShow
    description="Add your gift cards here for easy access in checkout."
    picture={imageAssets.emptyCard}
    testID="giftCards_empty"
    title="No Saved Gift Cards"
  >
    <Button linkGreen onPress={shop}>
      Shop gift cards
    </Button>
  </NothingToShow>
);

const { palette, spacing } = theme;

const styles = StyleSheet.create({
  list: { borderTopWidth: 1, borderColor: palette.disabledGrey },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1.5),
    minHeight: spacing(7),
    borderBottomWidth: 1,
    borderColor: palette.disabledGrey,
  },
  line: { flex: 1 },
  icon: { width: 24, height: 24 },
});
