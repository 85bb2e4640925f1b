/*
 * Shows the account's gift cards with their total, a form to redeem another one, and a way to the
 * balance screen. Cards are read from the customer store, while adding one goes through
 * addGiftCardToAccountAction, which also reports problems to the form. Total and list are both
 * drawn from the same array, so they agree with each other.
 */
import { StyleSheet, View } from 'react-native';
import { formatMoney } from '#/core/text/currency';
import type { AtgGiftCard } from '#/customer/account/atgProfile';
import { useCustomer } from '#/customer/customer';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { announce } from '#/platform/screenReader';
import { Button } from '#/ui/buttons/Button';
import { useForm } from '#/ui/fields/useForm';
import { Placeholder, PlaceholderBlock } from '#/ui/screens/Placeholder';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { clearGiftCard, noGiftCard } from './GiftCardField';
import { GiftCardForm } from './GiftCardForm';
import { spokenNameOfGiftCard } from './GiftCardLine';
import { SavedGiftCards } from './SavedGiftCards';
import { addGiftCardToAccountAction, GIFT_CARD_FIELD, GIFT_CARD_FORM } from './savedGiftCards';

/** The gift cards that the account keeps for checkout. */
export function AccountGiftCardsScreen() {
  // Undefined and empty mean different things below. Without a profile or its cards, the total is
  // an outline and the list is left out; an empty array gives a total of 0 and reaches
  // SavedGiftCards, which then offers the shop.
  const cards = useCustomer(({ atgProfile }) => atgProfile?.giftCards);
  const form = useForm({
    id: GIFT_CARD_FORM,
    initial: noGiftCard,
    fieldIds: { number: GIFT_CARD_FIELD, pin: GIFT_CARD_FIELD },
    async onSubmit(card) {
      // A problem has already been written to the form by the action, under GIFT_CARD_FORM, so
      // stopping is enough. The number and the PIN stay in their fields for another try.
      if (!(await addGiftCardToAccountAction(card.number, card.pin))) return;
      announce(`${spokenNameOfGiftCard(card.number)} added`);
      // Comes last and gets the submitted card, so a different number typed while the request ran
      // isn't wiped.
      clearGiftCard(form, card);
    },
  });

  // The total turns each balance into a number before adding: 25 and the text "10.5" make 35.5,
  // where a plain plus would join them as text. A balance that gives NaN counts as 0 and so can't
  // spoil the whole sum.
  return (
    <ScreenContainer>
      <ScrollContainer contentContainerStyle={styles.page}>
        <Text accessibilityRole="header" style={styles.heading}>
          Gift Cards
        </Text>
        <View style={styles.credit}>
          <Text style={styles.label}>Total Credit</Text>
          {cards ? <Text style={styles.total}>{formatMoney(creditOn(cards))}</Text> : <TotalOutline />}
        </View>
        <View style={styles.section}>
          <Text headingLevel={2} style={styles.subheading}>
            Manage Gift Cards
          </Text>
          <GiftCardForm action="Redeem" form={form} />
        </View>
        {cards && <SavedGiftCards cards={cards} />}
        <Button large linkGreen onPress={() => navigate(Routes.ACCOUNT__GIFT_CARDS_BALANCE)} variant="outlined">
          Check gift card balance
        </Button>
      </ScrollContainer>
    </ScreenContainer>
  );
}

/** The gateway may write an amount as a text. */
const creditOn = (cards: AtgGiftCard[]) =>
  cards.reduce((sum, { giftCardBalance }) => sum + (Number(giftCardBalance) || 0), 0);

/** While the phone signs the customer in again. */
const TotalOutline = () => (
  <Placeholder>
    <PlaceholderBlock height={32} width={96} />
  </Placeholder>
);

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  page: { gap: spacing(3) },
  heading: { ...typography.heading2, color: palette.grey1 },
  credit: { gap: spacing(0.5) },
  label: { ...typography.body2, color: palette.grey3 },
  total: { ...typography.title, lineHeight: 32, color: palette.grey1 },
  section: { gap: spacing(1.5) },
  subheading: { ...typography.subTitle1, color: palette.grey1 },
});
