/*
 * Draws a saved payment card as a tile that can be chosen and, if the caller allows it, edited. It
 * keeps no state: the caller says by place which card is chosen and which is being chosen, and
 * hears of a press through `selectAction`. The tile and the choice control inside it share one
 * handler, so both do the same.
 */
import { Image, StyleSheet, View } from 'react-native';
import { spellAddress } from '#/addresses/address';
import { EditLink } from '#/addresses/tiles/EditLink';
import { TileChoice } from '#/addresses/tiles/TileChoice';
import { tileStyle, tileWidthIn } from '#/addresses/tiles/tiles';
import { paymentCardIconParser, paymentCardType } from '#/payment/processor/cardTypes';
import type { SavedCreditCard } from '#/payment/savedCards';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import { useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';

type CreditCardBoxProps = {
  card: SavedCreditCard;
  /** Its place among the cards shown, counted from 0, and how many there are. */
  index: number;
  /**
   * Used only for the text of the choice: the card at place 1 of 3 becomes "2 of 3".
   */
  totalCreditCards: number;
  /** The place of the chosen card; -1 when none is. */
  selectedIndex: number;
  /** The place of the card that is being chosen. */
  loadingIndex?: number;
  /** A guest has no other card to choose. */
  guestMode?: boolean;
  /** What a press does, or has done. */
  radioText?: string;
  /**
   * Takes the whole row; otherwise the width is worked out from that of the window.
   */
  fullWidth?: boolean;
  /**
   * Not called for the card that is already chosen. The place is the one that `loadingIndex` and
   * `selectedIndex` are compared with.
   */
  selectAction: (creditCardNickName: string, index: number) => void;
  /** Without it the card can't be changed from here. */
  editAction?: (card: SavedCreditCard) => void;
};

/**
 * Begins the test names here, except that of the choice's container, which carries the name of
 * another screen.
 */
const TEST_ID = 'checkoutScreen_paymentDetails';

/** The tile of a saved payment card. */
export function CreditCardBox(props: CreditCardBoxProps) {
  const { card, index, totalCreditCards, guestMode = false, radioText = 'Selected', fullWidth, editAction } = props;
  const { name, street, city } = spellAddress(card.billingAddress);
  const { width } = useResponsiveDimensions();
  // Compared by place, not by nickname: a caller that sorts the cards anew has to move
  // `selectedIndex` along. No tile matches -1.
  const isSelected = props.selectedIndex === index;
  // Shared by the visible text, the choice and the edit link, so the controls name the same card
  // that the tile shows.
  const cardName = `${paymentCardType(card.creditCardType)} *${card.displayNumber}`;
  const select = () => {
    if (!isSelected) props.selectAction(card.creditCardNickName, index);
  };

  // The tile takes touches anywhere but is no element for a screen reader. If it were accessible,
  // it would merge its content into one element, and the choice and the edit link couldn't be
  // reached separately. For a guest the choice is left out, though a press on the tile still
  // selects a card that isn't chosen.
  return (
    <Touchable
      accessibilityRole="none"
      accessible={false}
      onPress={select}
      style={[tileStyle(isSelected), { width: fullWidth ? '100%' : tileWidthIn(width) }]}
    >
      {!guestMode && (
        <TileChoice
          iconTestID={`${TEST_ID}_selectCreditCardCircleIcon`}
          isBusy={props.loadingIndex === index}
          isSelected={isSelected}
          label={radioText}
          of={`${cardName}, ${index + 1} of ${totalCreditCards}`}
          onPress={select}
          testID="paymentMethodsScreen_selectedContainer"
          textTestID={`${TEST_ID}_selectCreditCardRadioButton`}
        />
      )}
      <View style={styles.card} testID={`${TEST_ID}_creditCardSection`}>
        <Image
          source={paymentCardIconParser(card.creditCardType)}
          style={styles.picture}
          testID={`${TEST_ID}_ccBoxPaymentCardIcon`}
        />
        <Text style={styles.name} testID={`${TEST_ID}_paymentCardType`}>
          {cardName}
        </Text>
      </View>
      <View>
        <Text numberOfLines={1} style={styles.line} testID={`${TEST_ID}_creditCardFirstLastName`}>
          {name}
        </Text>
        <Text numberOfLines={1} style={styles.line} testID={`${TEST_ID}_creditCardBillingAddress`}>
          {street}
        </Text>
        <Text numberOfLines={1} style={styles.line} testID={`${TEST_ID}_creditCardCityStateZip`}>
          {city}
        </Text>
      </View>
      {editAction && (
        <EditLink of={cardName} onPress={() => editAction(card)} testID={`${TEST_ID}_creditCardEditButton`} />
      )}
    </Touchable>
  );
}

const { palette, typography } = theme;

/**
 * `flexShrink` lets a long card name wrap beside the picture instead of running out of the tile.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 42, height: 28 },
  name: { ...typography.subTitle1, flexShrink: 1, color: palette.grey1 },
  line: { ...typography.body2, lineHeight: 20, color: palette.grey2 },
});
