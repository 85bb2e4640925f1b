/*
 * Draws an address as a radio option: an icon, an optional title and two lines, with room for an
 * action beside them. The option keeps no state; its parent says whether it is selected and hears
 * of presses. `spellAddress` gives the text for the lines and for the label that a screen reader
 * speaks.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { icons } from '#/ui/assets/icons';
import { Touchable } from '#/ui/buttons/Touchable';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { AddressLine } from '../AddressLine';
import { spellAddress } from '../address';
import type { AddressRecord } from '../addressCalls';

type AddressOptionProps = {
  address: AddressRecord;
  /**
   * Sets the icon, the border and the spoken state together, so the three can't disagree.
   */
  isSelected: boolean;
  /**
   * Stops only the choice itself. An action is drawn as it was passed, so whoever passes one has
   * to disable it as well.
   */
  disabled?: boolean;
  onPress: () => void;
  title?: string;
  /** Stands at the end of the title. */
  action?: ReactNode;
  testID?: string;
  iconTestID?: string;
  titleTestID?: string;
  /** Names the parts of the address. */
  linesTestID: (part: 'Address1' | 'Address2' | 'CityState' | 'PostalCode') => string;
};

/** One way to spell an address, to be chosen among others. */
export function AddressOption(props: AddressOptionProps) {
  const { address, isSelected, onPress, title, action, linesTestID } = props;
  // Both texts already hold their ends, as in "12 Garden Street, Apt 3B". The lines below get the
  // second address line and the postal code once more as `end`, to give that part a test id of its
  // own.
  const { street, city } = spellAddress(address);
  // The action stands beside the touchable and not within it, so that it can be pressed and
  // focused apart from the radio button.
  return (
    <View style={[styles.option, isSelected && styles.selected]}>
      <Touchable
        accessibilityLabel={[title, street, city].filter(Boolean).join(', ')}
        accessibilityRole="radio"
        accessibilityState={{ checked: isSelected, selected: isSelected }}
        disabled={props.disabled}
        onPress={onPress}
        style={styles.choice}
        testID={props.testID}
      >
        <Icon source={isSelected ? icons.radioSelected : icons.radioDeselected} testID={props.iconTestID} />
        <View style={styles.lines}>
          {title && (
            <Text style={styles.title} testID={props.titleTestID}>
              {title}
            </Text>
          )}
          <AddressLine
            end={address.address2}
            endTestID={linesTestID('Address2')}
            style={styles.line}
            testID={linesTestID('Address1')}
          >
            {street}
          </AddressLine>
          <AddressLine
            end={address.postalCode}
            endTestID={linesTestID('PostalCode')}
            style={styles.line}
            testID={linesTestID('CityState')}
          >
            {city}
          </AddressLine>
        </View>
      </Touchable>
      {action && <View style={styles.action}>{action}</View>}
    </View>
  );
}

const { palette, typography } = theme;

/**
 * Shared by the title's line and the action's box: the option aligns its children at the top, so
 * equal heights keep the action level with the title.
 */
const TITLE_HEIGHT = 24;

const styles = StyleSheet.create({
  option: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    padding: 16,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: palette.disabledGrey,
  },
  selected: { borderColor: palette.linkGreen },
  choice: { flex: 1, flexDirection: 'row', gap: 12 },
  lines: { flex: 1 },
  action: { height: TITLE_HEIGHT, justifyContent: 'center' },
  title: { ...typography.subTitle2, lineHeight: TITLE_HEIGHT, marginBottom: 4, color: palette.grey1 },
  line: { ...typography.body2, lineHeight: 20, color: palette.grey2 },
});
