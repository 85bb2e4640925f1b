import type { PropsWithChildren } from 'react';
import { type ColorValue, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { icons } from '#/ui/assets/icons';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type DeliveryRowProps = PropsWithChildren<{
  /** A green check mark or a red cross; or give an icon of your own. */
  isPossible?: boolean;
  icon?: ImageSourcePropType;
  title?: string;
  testID?: string;
}>;

const { palette, spacing, typography } = theme;

/** One way to get a product, or what to know about it, after an icon that sums it up. */
export function DeliveryRow({ isPossible, icon, title, testID, children }: DeliveryRowProps) {
  const [sign, color]: [ImageSourcePropType, ColorValue] = isPossible
    ? [icons.checkmark, palette.primaryGreen]
    : [icons.xmark, palette.supportingError];
  return (
    <View style={styles.row} testID={testID}>
      <Icon color={icon ? palette.grey2 : color} size={20} source={icon ?? sign} />
      <View style={styles.texts}>
        {title && <Text style={styles.title}>{title}</Text>}
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing(1.5) },
  texts: { flex: 1, gap: spacing(0.5) },
  title: { ...typography.subTitle1, color: palette.grey1 },
});

/** The texts of such a row. */
export const deliveryTexts = StyleSheet.create({
  text: { ...typography.body2, lineHeight: 20, color: palette.grey2 },
  small: { ...typography.caption, lineHeight: 18, color: palette.grey3 },
  bold: { fontFamily: typography.subTitle2.fontFamily },
});
