/*
 * Shows a membership number as a barcode, with a button for the wallet and, where the look has a
 * side with rewards, a way to turn the card. Without that side the barcode stands there at once;
 * with it, `isTurned` tells which side is up. The number comes from the membership record or else
 * from the employee's details, and goes both to the card and into the wallet request. Analytics
 * events pass through `report`, which drops them while the barcode is shown.
 */
import { useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { addEvent } from '#/core/analytics/addEvent';
import { LL_MEMBERSHIP_ADDED_TO_WALLET, LL_MEMBERSHIP_BARCODE_VIEWED } from '#/core/analytics/events';
import { toDayInWords } from '#/core/dates/dates';
import { useCustomer } from '#/customer/customer';
import { phoneSystem } from '#/platform/os';
import { icons } from '#/ui/assets/icons';
import { membership } from '#/ui/assets/membership';
import { Touchable } from '#/ui/buttons/Touchable';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { useMember } from '../member';
import type { MemberPlace, MemberType } from '../membershipType';
import { AddToWallet } from './AddToWallet';
import { CardBack } from './CardBack';
import { CardFace } from './CardFace';
import { cardLooks, useCardSize } from './cardLooks';
import { FlipView } from './FlipView';

type MembershipCardProps = { type: MemberType; place: MemberPlace };

/** The card that a member shows at the till. Where it tells of rewards first, a press turns it to its barcode. */
export function MembershipCard({ type, place }: MembershipCardProps) {
  const { qfMembership: record, employeeDetails: employee } = useMember();
  // Only rewards that are there can be outdated: a failed load without data brings no message
  // here.
  const isOutdated = useCustomer(({ membership }) => Boolean(membership.data) && membership.status === 'failed');
  const { width } = useCardSize();
  // `back` is the side with rewards, yet it goes to `FlipView` as the front, because the card
  // starts with that side up.
  const { name, back } = cardLooks[type];
  const [isTurned, setIsTurned] = useState(false);
  // A card without rewards shows its barcode from the start, so `report` sends nothing for it, not
  // even when it is added to the wallet.
  const isBarcodeShown = isTurned || !back;
  // Has to stay below the hooks, which React needs in the same order at every render. An employee
  // goes on without a record, as their details may hold a number.
  if (!record && type !== 'employee') return null;

  // `||` also passes over empty strings, which `??` would keep. No record, card number 200123 and
  // discount id d1 give 200123. The card number alone is enough for a barcode but not for a wallet
  // pass, which takes a record or a discount id.
  const number = record?.memberId || employee?.employeeCardNumber || employee?.employeeDiscountId || '';
  /** The services want to know only what happens while the barcode is hidden. */
  const report = (event: string) => {
    if (!isBarcodeShown) addEvent(event, { source: place, membershipType: type });
  };
  // `isTurned` keeps the value of the render in which the press was handled, so turning to the
  // barcode is reported and turning back is not.
  const turn = () => {
    report(LL_MEMBERSHIP_BARCODE_VIEWED);
    setIsTurned(!isTurned);
  };

  const face = <CardFace number={number} type={type} />;
  const turnLabel = isTurned ? 'Hide barcode' : 'Show barcode';
  return (
    <View style={[styles.column, { width }]}>
      {back ? (
        // What stands on the card is read piece by piece; the button below turns it, too.
        <Pressable accessible={false} onPress={turn} tabIndex={-1}>
          <FlipView back={face} front={<CardBack look={back} name={name} number={number} />} isTurned={isTurned} />
        </Pressable>
      ) : (
        face
      )}
      {isOutdated && <ErrorMessage />}
      <View style={styles.buttons}>
        {back && (
          <Touchable hitSlop={4} onPress={turn} style={styles.turn} testID="membershipModal_showHideBarcodeButton">
            <Icon source={icons.barcodeIcon} />
            <Text style={styles.turnLabel}>{turnLabel}</Text>
          </Touchable>
        )}
        <AddToWallet
          card={
            record || employee?.employeeDiscountId
              ? {
                  membershipType: type,
                  membershipNumber: number,
                  expirationDate: toDayInWords(record?.expirationDate),
                }
              : null
          }
          onAdded={() => report(LL_MEMBERSHIP_ADDED_TO_WALLET)}
        />
      </View>
    </View>
  );
}

const ErrorMessage = () => (
  <View style={styles.error}>
    <Image source={membership.error} />
    <Text style={styles.errorText}>
      We ran into an issue while trying to retrieve your rewards. Please try again later.
    </Text>
  </View>
);

const { palette, spacing, typography } = theme;
const isIos = phoneSystem === 'ios';

const styles = StyleSheet.create({
  column: { alignSelf: 'center', gap: spacing(2) },
  buttons: isIos
    ? { flexDirection: 'row', justifyContent: 'center', gap: spacing(1.5) }
    : { alignItems: 'stretch', gap: spacing(1.5) },
  turn: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(1),
    // The same for both of its texts.
    width: isIos ? 168 : undefined,
    flexShrink: 1,
    height: 36,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: palette.grey2,
    backgroundColor: palette.white,
  },
  turnLabel: { ...typography.button.small, color: palette.grey1, textTransform: 'uppercase' },
  error: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  errorText: { ...typography.caption, flex: 1, lineHeight: 16, color: palette.grey3 },
});
