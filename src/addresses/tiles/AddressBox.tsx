/*
 * Draws one address as a tile that can be pressed: the choice on top, then name, street and city,
 * and an edit link if there is a handler for it. The address is spelled out once, and those lines
 * serve both the visible texts and the labels for a screen reader. The tile keeps no state: a
 * press only calls `onPress`, and the mark follows `isSelected` from the host.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { spellAddress } from '../address';
import type { AddressRecord } from '../addressCalls';
import { EditLink } from './EditLink';
import { TileChoice } from './TileChoice';
import { tileStyle } from './tiles';

type AddressBoxProps = {
  address: AddressRecord;
  /**
   * Has no effect on the border or the label when `isAlone` is set.
   */
  isSelected?: boolean;
  /** It is being selected. */
  isBusy?: boolean;
  /** What a press does, or has done. */
  selectText: string;
  /**
   * Handed to the whole tile and to the radio row inside it, so both do the same.
   */
  onPress: () => void;
  /** Without it the address can't be changed from here. */
  handleEditBtn?: () => void;
  /** The only address there is: nothing to choose. */
  isAlone?: boolean;
  /**
   * Comes after the tile's own style and so wins over it; a carousel sets the width this way.
   */
  style?: StyleProp<ViewStyle>;
  testIDs?: Partial<Record<'icon' | 'select' | 'name' | 'street' | 'city' | 'edit', string>>;
};

/** The tile of an address that can be chosen among others. */
export function AddressBox(props: AddressBoxProps) {
  const { address, isSelected = false, isBusy, selectText, onPress, handleEditBtn, isAlone } = props;
  // The order of the keys counts too: the values, joined by commas, are what the radio row reads
  // out.
  const lines = spellAddress(address);
  // Replaced key by key: a host that gives only `select` keeps the other five defaults.
  const testIDs = { ...TEST_IDS, ...props.testIDs };
  // The outer box isn't accessible itself, so that a screen reader can reach the radio row and the
  // edit link as separate elements.
  return (
    <Touchable
      accessibilityRole="none"
      accessible={false}
      onPress={onPress}
      style={[tileStyle(isSelected && !isAlone), props.style]}
    >
      {isAlone ? (
        <Text style={styles.label} testID={testIDs.select}>
          {selectText}
        </Text>
      ) : (
        <TileChoice
          iconTestID={testIDs.icon}
          isBusy={isBusy}
          isSelected={isSelected}
          label={selectText}
          of={Object.values(lines).join(', ')}
          onPress={onPress}
          textTestID={testIDs.select}
        />
      )}
      <View>
        <Text numberOfLines={1} style={styles.name} testID={testIDs.name}>
          {lines.name}
        </Text>
        <Text numberOfLines={2} style={styles.line} testID={testIDs.street}>
          {lines.street}
        </Text>
        <Text numberOfLines={1} style={styles.line} testID={testIDs.city}>
          {lines.city}
        </Text>
      </View>
      {handleEditBtn && <EditLink of={lines.street} onPress={handleEditBtn} testID={testIDs.edit} />}
    </Touchable>
  );
}

const TEST_IDS = {
  icon: 'selectAddressCarousel_selectedRadioButton',
  select: 'selectAddressCarousel_selectedText',
  name: 'selectAddressCarousel_nameText',
  street: 'selectAddressCarousel_addressText',
  city: 'selectAddressCarousel_cityStateText',
  edit: 'selectAddressCarousel_editButton',
};

const { palette, typography } = theme;

const styles = StyleSheet.create({
  label: { ...typography.button.small, lineHeight: 24, color: palette.grey3, textTransform: 'uppercase' },
  name: { ...typography.subTitle2, lineHeight: 22, color: palette.grey1 },
  line: { ...typography.body2, lineHeight: 20, color: palette.grey2 },
});
