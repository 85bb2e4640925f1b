/*
 * Lists names and values in rows, in the order given, and leaves out rows without content. Below
 * them, a used book that is available gets a note about access codes, with a logo beside it. The
 * note brings its own icon, which makes `WarningMessage` set it in the larger type. Each row is
 * one accessible element, so that name and value are read together.
 */
import { Image, StyleSheet, View } from 'react-native';
import type { DetailRow } from '#/product/rules/detailRows';
import { WarningMessage } from '#/product/sections/notices/WarningMessage';
import { icons } from '#/ui/assets/icons';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type UsedProductDetailsProps = {
  /** What `getUsedProductDetails` gives. */
  detailsList: readonly DetailRow[];
  /**
   * Not enough for the notice by itself: `available` must be true as well.
   */
  isUsedBook: boolean;
  available: boolean;
};

/** The facts of a new or used copy. */
export const UsedProductDetails = ({ detailsList, isUsedBook, available }: UsedProductDetailsProps) => (
  <View style={styles.list} testID="pdpScreen_usedProductDetailsSection">
    {detailsList.map(
      ({ fieldName, content }) =>
        content && (
          <View accessible key={fieldName} style={styles.row}>
            <Text style={styles.name}>{fieldName}:</Text>
            <Text style={styles.content}>{content}</Text>
          </View>
        ),
    )}
    {isUsedBook && available && (
      <View style={styles.notice}>
        <View style={styles.warning}>
          <WarningMessage
            warningIcon={icons.warn}
            warningMessage="Note: Access code and/or supplemental material are not guaranteed to be included with textbook rental or used textbook."
          />
        </View>
        <Image resizeMode="contain" source={icons.poweredByTextbookLogo} style={styles.logo} />
      </View>
    )}
  </View>
);

const { palette, spacing, typography } = theme;

/**
 * Every name takes a quarter of the width, so the values start at the same place in all rows. In
 * the notice the logo takes 28% and the warning what is left.
 */
const styles = StyleSheet.create({
  list: { gap: spacing(0.75) },
  row: { flexDirection: 'row', gap: spacing(1) },
  name: { ...typography.subTitle2, width: '25%', color: palette.grey1 },
  content: { ...typography.body2, flex: 1, color: palette.grey1 },
  notice: { flexDirection: 'row', alignItems: 'center', gap: spacing(2), marginTop: spacing(1) },
  warning: { flex: 1 },
  logo: { width: '28%', height: 34 },
});
