/*
 * Lets a customer type a gift card, verifies the customer, asks the gateway for the balance and
 * adds the answer to a list below the form. The list lives in the component's state and is gone
 * once the screen unmounts. Problems take another path: they are written to the shared form store
 * under this form's id, and GiftCardForm shows them from there.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useVerification } from '#/auth/account/useVerification';
import { LL_GIFT_CARD_BALANCE_CHECKED } from '#/core/analytics/events';
import { report } from '#/core/analytics/report';
import { useFormContext } from '#/core/holders/forms';
import { announce } from '#/platform/screenReader';
import { useForm } from '#/ui/fields/useForm';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { clearGiftCard, noGiftCard, type TypedGiftCard } from './GiftCardField';
import { GiftCardForm } from './GiftCardForm';
import { GiftCardLine, spokenNameOfGiftCard } from './GiftCardLine';
import { checkGiftCardBalance, type GiftCardBalance } from './giftCardBalance';

const FORM = 'GiftCartCheckForm';
/**
 * Both inputs carry this one id, so a refusal stored under it belongs to the number and the PIN
 * alike. showProblem has to be given the same id.
 */
const FIELD = 'GiftCardActionAccount';

const showProblem = (place: string, problem: string) =>
  useFormContext.getState().setformErrorMessagesAction(FORM, place, problem);

/** Tells what is left on any gift card. What has been found out stays until the customer leaves. */
export function AccountGiftCardsBalance() {
  const [balances, setBalances] = useState<GiftCardBalance[]>([]);
  const verification = useVerification();
  const form = useForm({
    id: FORM,
    initial: noGiftCard,
    fieldIds: { number: FIELD, pin: FIELD },
    // When verification gives false, the submission ends without a request or an error, and what
    // was typed stays.
    async onSubmit(card) {
      if (await verification.verify({ trustsRecentCode: true })) await check(card);
    },
  });

  async function check(card: TypedGiftCard) {
    const answer = await checkGiftCardBalance(card);
    // This test has to come before the next one: "none" is a plain string, and the in operator
    // throws on a string.
    if (answer === 'none') return showProblem('message', 'Please try again later');
    if ('refusal' in answer) return showProblem(FIELD, answer.refusal);
    const { giftCardNumber, remainingBalance } = answer.balance;
    // An await lies between the render and this line, so the list is extended from its latest
    // state and not from the one this closure saw. Adding at the end also keeps every earlier line
    // at its position, which serves as its key.
    setBalances((former) => [...former, answer.balance]);
    announce(`${spokenNameOfGiftCard(giftCardNumber)}, $${remainingBalance}`);
    report(LL_GIFT_CARD_BALANCE_CHECKED, {});
    // The card passed on is the one that was sent. If the customer has typed another number during
    // the request, the two differ and the new entry stays.
    clearGiftCard(form, card);
  }

  return (
    <ScreenContainer>
      <ScrollContainer contentContainerStyle={styles.page}>
        <Text accessibilityRole="header" style={styles.heading}>
          Check Gift Card Balance
        </Text>
        <Text style={styles.text}>
          To check the balance of your gift card, please enter the 15- or 19-digit number from your gift card and the
          4-digit PIN number.
        </Text>
        <GiftCardForm action="Check" form={form} />
        <View style={styles.balances}>
          {balances.map(({ giftCardNumber, remainingBalance }, position) => (
            <GiftCardLine
              amount={`$${remainingBalance}`}
              isAmountBold
              // biome-ignore lint/suspicious/noArrayIndexKey: a card may be checked twice, and the lines never change places
              key={position}
              number={giftCardNumber}
            />
          ))}
        </View>
      </ScrollContainer>
      {verification.sheet}
    </ScreenContainer>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  page: { gap: spacing(2) },
  heading: { ...typography.heading2, color: palette.grey1 },
  text: { ...typography.body2, lineHeight: 20, color: palette.grey2 },
  balances: { gap: spacing(1.5) },
});
