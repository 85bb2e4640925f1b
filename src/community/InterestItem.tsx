/*
 * Draws the name of a category in capitals above a coloured line, and wraps it in a check box or a
 * plain button. It keeps no selection of its own: the parent passes `selected`, and learns from
 * `onPress` which category was pressed.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '#/ui/buttons/Button';
import { RadioButton } from '#/ui/fields/RadioButton';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type InterestItemProps = {
  interestId: string;
  name: string;
  selected: boolean;
  /**
   * Seen only while the category is selected; otherwise the line is grey.
   */
  themeColor: string;
  /** With a check box, for choosing several. */
  isRadioButton?: boolean;
  onPress: (interestId: string) => void;
};

/** A category of the reading community, underlined in its own colour when chosen. */
export function InterestItem({ interestId, name, selected, themeColor, isRadioButton, onPress }: InterestItemProps) {
  const { palette, typography } = theme;
  // Both variants share this label. The capitals are for the eye alone, since each variant gives
  // the name as written to screen readers.
  const label = (
    <View style={[styles.underlined, { borderColor: selected ? themeColor : palette.disabledGrey }]}>
      <Text style={[typography.subTitle2, { color: palette.grey1 }]}>{name.toUpperCase()}</Text>
    </View>
  );
  const press = () => onPress(interestId);
  // Despite its name, `isRadioButton` leads to the look of a check box, through `checkboxStyle`.
  // The plain button has to state its selection by `accessibilityState`.
  return isRadioButton ? (
    <RadioButton checkboxStyle accessibilityLabel={name} selected={selected} onPress={press}>
      {label}
    </RadioButton>
  ) : (
    <Button icon accessibilityLabel={name} accessibilityState={{ selected }} onPress={press}>
      {label}
    </Button>
  );
}

/**
 * `flex-start` keeps the line as wide as the name instead of stretching it across the parent.
 */
const styles = StyleSheet.create({ underlined: { alignSelf: 'flex-start', paddingBottom: 4, borderBottomWidth: 2 } });
