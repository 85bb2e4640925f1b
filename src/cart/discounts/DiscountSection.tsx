import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { icons } from '#/ui/assets/icons';
import { Touchable } from '#/ui/buttons/Touchable';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type DiscountSectionProps = PropsWithChildren<{
  title: string;
  /** How tests find the section: "addCouponCode". */
  name: string;
  isOpen: boolean;
  onToggle: () => void;
  /** What has been applied. It shows whether or not the section is open. */
  applied?: ReactNode;
}>;

/** One way to a lower price. A press on its title opens the fields. */
export function DiscountSection({ title, name, isOpen, onToggle, applied, children }: DiscountSectionProps) {
  const id = `cartScreen_${name}`;
  const state = isOpen ? 'double-tap to Collapse' : 'Collapsed, double-tap to expand';
  return (
    <View style={styles.section}>
      <Touchable
        accessibilityLabel={`${title}, ${state}, `}
        accessibilityState={{ expanded: isOpen }}
        onPress={onToggle}
        style={styles.header}
        testID={`${id}Button`}
      >
        <Icon source={isOpen ? icons.minus : icons.plus} testID={`${id}${isOpen ? 'Minus' : 'Plus'}Button`} />
        <Text style={styles.title} testID={`${id}Text`}>
          {title}
        </Text>
      </Touchable>
      {isOpen && children}
      {applied}
    </View>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  section: { gap: spacing(1.5) },
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing(1), minHeight: spacing(4) },
  title: { ...typography.button.regular, flexShrink: 1, color: palette.linkGreen, textTransform: 'uppercase' },
});
