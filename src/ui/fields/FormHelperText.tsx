import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { icons } from '#/ui/assets/icons';
import { Icon } from '#/ui/Icon';
import { FirstLinkText } from '#/ui/text/FirstLinkText';
import { Text } from '#/ui/text/Text';
import { testIdOf } from '#/ui/text/testId';
import { theme } from '#/ui/theme/theme';

type FormHelperTextProps = {
  children?: string;
  /** Any value but an empty one: the line tells of an error. */
  error?: unknown;
  /** Room for a long text. */
  errorHight?: boolean;
  /** The text may hold one link. */
  isJSXError?: boolean;
  style?: StyleProp<ViewStyle>;
  /** By it a browser finds what describes the field. */
  id?: string;
};

/** The line under a form field: a hint or, in red, what is wrong. */
export function FormHelperText({ children = '', error, errorHight, isJSXError, style, id }: FormHelperTextProps) {
  const color = error ? theme.palette.supportingError : theme.palette.grey2;
  return (
    <View id={id} style={[styles.line, errorHight && styles.tallLine, style]}>
      {error ? (
        <Icon color={color} size={16} source={icons.error} style={styles.errorIcon} testID="formHelperText_errorIcon" />
      ) : null}
      <Text
        accessibilityHint={`${error ? 'error' : 'text'}, ${children}`}
        accessible
        style={[theme.typography.caption, styles.text, { color }]}
        testID={isJSXError ? undefined : `formHelperText_${testIdOf(children)}`}
      >
        {isJSXError ? <FirstLinkText linkStyle={styles.link}>{children}</FirstLinkText> : children}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', minHeight: 20 },
  tallLine: { minHeight: 60 },
  errorIcon: { marginRight: 4 },
  text: { flexShrink: 1, lineHeight: 16 },
  link: { fontFamily: theme.typography.subTitle2.fontFamily },
});
