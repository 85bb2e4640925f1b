/*
 * Lays out one line of the benefits table: a picture, a title, perhaps a description and, when
 * `programmes` is given, two marks in a set order, rewards before premium. The texts take up the
 * width that is left over, while each mark keeps to `PROGRAMME_WIDTH`, which the table around it
 * uses for its own columns too.
 */
import type { ReactNode } from 'react';
import { Image, type ImageRequireSource, StyleSheet, View } from 'react-native';
import { icons } from '#/ui/assets/icons';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { testIdOf } from '#/ui/text/testId';
import { theme } from '#/ui/theme/theme';

type BenefitRowProps = {
  icon: ImageRequireSource;
  title: string;
  /**
   * It is drawn inside a `Text`, so a nested `Text` fits here as well as a string. Without one the
   * title stands alone.
   */
  description?: ReactNode;
  /** Whether each programme has it; nothing where the programmes aren't compared. */
  programmes?: { rewards: boolean; premium: boolean };
  /**
   * These replace the derived ids as a whole, so a caller that sets one has to set all three.
   */
  testIDs?: { icon: string; title: string; description: string };
};

/**
 * The ids follow the title: rewording a benefit can change them, and two rows with the same title
 * share them.
 */
const idsOf = (title: string) => ({
  icon: `membershipModal_benefitIcon_${testIdOf(title)}`,
  title: `membershipModal_benefitText_${testIdOf(title)}`,
  description: `membershipModal_benefitDesc_${testIdOf(title)}`,
});

/** One benefit, and who gets it. */
export const BenefitRow = ({ icon, title, description, programmes, testIDs = idsOf(title) }: BenefitRowProps) => (
  <View style={styles.row}>
    <Image resizeMode="contain" source={icon} style={styles.icon} testID={testIDs.icon} />
    <View style={styles.texts}>
      <Text style={styles.title} testID={testIDs.title}>
        {title}
      </Text>
      {description && (
        <Text style={styles.description} testID={testIDs.description}>
          {description}
        </Text>
      )}
    </View>
    {programmes && (
      <>
        <Mark isIncluded={programmes.rewards} programme="Rewards" />
        <Mark isIncluded={programmes.premium} programme="Premium" />
      </>
    )}
  </View>
);

/**
 * `accessible` makes the mark one element for a screen reader, which then reads the label, such as
 * "Not included in Premium", in place of a bare dash. The test id is the same for both states, so
 * only the label or the content tells them apart.
 */
const Mark = ({ isIncluded, programme }: { isIncluded: boolean; programme: string }) => (
  <View
    accessibilityLabel={`${isIncluded ? 'Included' : 'Not included'} in ${programme}`}
    accessible
    role="img"
    style={styles.column}
    testID={`membershipModal_${programme.toLowerCase()}Checkbox`}
  >
    {isIncluded ? <Icon source={icons.checkB} /> : <View style={styles.dash} />}
  </View>
);

/** The width of a programme's column. */
export const PROGRAMME_WIDTH = 52;

const { palette, spacing, typography } = theme;

/**
 * This call reads `PROGRAMME_WIDTH` while the module loads, so the constant has to stand above it.
 * The components read `styles` only when they render.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: spacing(1.5),
    borderBottomWidth: 1,
    borderColor: palette.lightDisabledGrey,
  },
  icon: { width: 30, height: 30, marginRight: spacing(1.25) },
  texts: { flex: 1, gap: spacing(0.5) },
  title: { ...typography.body2, letterSpacing: 0.2, lineHeight: 19, color: palette.grey1 },
  description: { ...typography.caption, lineHeight: 16, color: palette.grey3 },
  column: { width: PROGRAMME_WIDTH, alignItems: 'center' },
  dash: { width: 10, height: 2, borderRadius: 1, backgroundColor: palette.grey4 },
});
