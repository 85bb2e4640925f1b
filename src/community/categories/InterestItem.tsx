/*
 * Draws one choice as a checkbox with an underlined name. It keeps no state: selected comes from
 * the parent, and a press only hands interestId back through onPress, so the mark changes when the
 * parent passes a new value.
 */
import { StyleSheet, View } from 'react-native';
import { RadioButton } from '#/ui/fields/RadioButton';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import type { Id } from '../records/ids';

type InterestItemProps = {
  interestId: Id;
  name: string;
  selected: boolean;
  themeColor: string;
  onPress: (interestId: Id) => void;
};

/** A category of the reading community to choose, underlined in its own colour when chosen. */
export function InterestItem({ interestId, name, selected, themeColor, onPress }: InterestItemProps) {
  const { palette, typography } = theme;
  // The line is there in both states, grey or coloured, so choosing doesn't move the text.
  return (
    <RadioButton checkboxStyle accessibilityLabel={name} selected={selected} onPress={() => onPress(interestId)}>
      <View style={[styles.underlined, { borderColor: selected ? themeColor : palette.disabledGrey }]}>
        <Text style={[typography.subTitle2, { color: palette.grey1 }]}>{name.toUpperCase()}</Text>
      </View>
    </RadioButton>
  );
}

/**
 * flex-start keeps the line from stretching beyond the name.
 */
const styles = StyleSheet.create({ underlined: { alignSelf: 'flex-start', paddingBottom: 4, borderBottomWidth: 2 } });
