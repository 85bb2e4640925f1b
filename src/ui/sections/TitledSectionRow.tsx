import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import { testIdOf } from '#/ui/text/testId';
import { theme } from '#/ui/theme/theme';

type TitledSectionRowProps = {
  title: string;
  titleTestID?: string;
  /** A line under the title. */
  details?: string | null;
  /** An `Icon` at the end of the title's line, which tells where a press leads. */
  icon?: ReactNode;
  /** The details stand for a secret: dots, heavier than a text. */
  isPasswordField?: boolean;
  /** Without it the row only tells, or its content below acts. */
  onPress?: () => void;
  /** The larger title of the account's first page. */
  accountHomeScreen?: boolean;
  /** Stands below the details. */
  children?: ReactNode;
};

/** One row of a menu or of a page of settings, over the whole width. */
export function TitledSectionRow(props: TitledSectionRowProps) {
  const { title, details, icon, isPasswordField, onPress, accountHomeScreen, children } = props;
  const testID = `accountScreen_section_${testIdOf(title)}`;
  const content = (
    <>
      <View style={styles.titleLine}>
        <Text
          style={[styles.title, accountHomeScreen && theme.typography.heading3]}
          testID={props.titleTestID ?? `${testID}_header`}
        >
          {title}
        </Text>
        {icon}
      </View>
      {Boolean(details) && (
        <Text
          // A screen reader would spell the dots.
          aria-hidden={isPasswordField}
          style={isPasswordField ? styles.secret : styles.details}
          testID={isPasswordField ? 'accountSettingsScreen_passwordField' : `${testID}_details`}
        >
          {details}
        </Text>
      )}
      {children}
    </>
  );
  return onPress ? (
    <Touchable onPress={onPress} style={styles.row}>
      {content}
    </Touchable>
  ) : (
    <View style={styles.row}>{content}</View>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  row: {
    justifyContent: 'flex-end',
    gap: spacing(1),
    paddingVertical: spacing(2),
    borderBottomWidth: 1,
    borderBottomColor: palette.grey5,
  },
  titleLine: { flexDirection: 'row', alignItems: 'center', gap: spacing(2), minHeight: 24 },
  title: { ...typography.subTitle1, flex: 1 },
  details: { ...typography.body2, color: palette.grey2 },
  secret: { ...typography.body2, fontFamily: 'Lato-Heavy' },
});
