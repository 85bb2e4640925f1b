/*
 * Lists the suggested addresses as radio options, one of which the parent marks as chosen. A press
 * only reports a position; the parent keeps the choice and passes it back as `chosenIndex`.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import type { AddressRecord } from '../addressCalls';
import { AddressOption } from './AddressOption';

type SuggestionListProps = {
  suggestions: AddressRecord[];
  /**
   * Counts from zero in the order of `suggestions`. The choice is a position and not an address,
   * so reordering the list while it is shown would move the choice to another address.
   */
  chosenIndex: number;
  disabled: boolean;
  onChoose: (index: number) => void;
};

/**
 * Begins each test id. The part's first letter is made small, so "CityState" becomes
 * "verifyShippingAddress_cityState". All options share their ids, and a test has to tell them
 * apart by position.
 */
const TEST_ID = 'verifyShippingAddress';

/** Every spelling that the checking service knows for an address. */
export const SuggestionList = ({ suggestions, chosenIndex, disabled, onChoose }: SuggestionListProps) => (
  <View style={styles.column}>
    <Text style={styles.text} testID={`${TEST_ID}_selectAddressBelowText`}>
      Please select your address below
    </Text>
    {suggestions.map((address, index) => (
      <AddressOption
        address={address}
        disabled={disabled}
        iconTestID={`${TEST_ID}_selectAddressRadioButton`}
        isSelected={index === chosenIndex}
        // biome-ignore lint/suspicious/noArrayIndexKey: the list stays as long as it is shown
        key={index}
        linesTestID={(line) => `${TEST_ID}_${line.charAt(0).toLowerCase()}${line.slice(1)}`}
        onPress={() => onChoose(index)}
        testID={`${TEST_ID}_selectAddressContainer`}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  column: { gap: 12, paddingBottom: 16 },
  text: { ...theme.typography.body2, lineHeight: 20, color: theme.palette.grey2 },
});
