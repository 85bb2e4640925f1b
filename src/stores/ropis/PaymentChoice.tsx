/*
 * Offers paying now or paying later as two tiles in a radio group. It keeps no state: both tiles
 * read the parent's isPayingLater, so exactly one is marked, and a press only reports the wanted
 * value through onChange.
 */
import { StyleSheet, View } from 'react-native';
import { icons } from '#/ui/assets/icons';
import { Touchable } from '#/ui/buttons/Touchable';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type PaymentChoiceProps = {
  /** The shop takes payments for what is picked up. */
  canPayNow: boolean;
  /**
   * Must be true while canPayNow is false, or the disabled tile would be the marked one.
   * RopisScreen sees to that before it passes the value.
   */
  isPayingLater: boolean;
  /**
   * A press on the tile that is already chosen calls this too, with the value that holds already.
   */
  onChange: (isPayingLater: boolean) => void;
};

export const PaymentChoice = ({ canPayNow, isPayingLater, onChange }: PaymentChoiceProps) => (
  <>
    <Text headingLevel={2} style={styles.heading}>
      How do you want to pay?
    </Text>
    <View accessibilityRole="radiogroup" style={styles.tiles}>
      <Tile
        isChosen={!isPayingLater}
        isDisabled={!canPayNow}
        label={canPayNow ? 'Pay Now Online' : 'Pay Now Not Available'}
        name="payNow"
        onPress={() => onChange(false)}
      />
      <Tile isChosen={isPayingLater} label="Pay Later in Store" name="payLater" onPress={() => onChange(true)} />
    </View>
  </>
);

type TileProps = { name: string; label: string; isChosen: boolean; isDisabled?: boolean; onPress: () => void };

/**
 * The label is what the customer reads, while the name goes only into the accessibility hint. The
 * choice shows in the border, the checkmark and the checked state.
 */
const Tile = ({ name, label, isChosen, isDisabled = false, onPress }: TileProps) => (
  <Touchable
    accessibilityHint={isChosen ? `selected,  ${name}` : name}
    accessibilityRole="radio"
    accessibilityState={{ checked: isChosen }}
    disabled={isDisabled}
    onPress={onPress}
    style={[styles.tile, isChosen && styles.chosenTile]}
  >
    <Text style={[styles.label, isDisabled && styles.disabledLabel]}>{label}</Text>
    {isChosen && <Icon color={palette.primaryGreen} size={16} source={icons.checkmark} />}
  </Touchable>
);

/**
 * Tile uses palette above this line. That works because it reads it only when it renders, after
 * the whole module has run.
 */
const { palette, spacing, typography } = theme;

/**
 * Padding and border add up to spacing(1) + 2 on each side in both states, so choosing a tile
 * doesn't shift the layout.
 */
const styles = StyleSheet.create({
  heading: { ...typography.subTitle1, color: palette.grey1 },
  tiles: { flexDirection: 'row', gap: spacing(1) },
  tile: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(0.5),
    minHeight: 56,
    // The chosen tile's thicker border takes nothing from its label.
    padding: spacing(1) + 1,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: palette.grey4,
  },
  chosenTile: { padding: spacing(1), borderWidth: 2, borderColor: palette.primaryGreen },
  label: { ...typography.subTitle2, flexShrink: 1, color: palette.grey1, textAlign: 'center' },
  disabledLabel: { color: palette.grey3 },
});
