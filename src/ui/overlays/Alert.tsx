import { Fragment, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button, type ButtonProps } from '#/ui/buttons/Button';
import { FirstLinkText } from '#/ui/text/FirstLinkText';
import { Text } from '#/ui/text/Text';
import { testIdOf } from '#/ui/text/testId';
import { CONTENT_HORIZONTAL_PADDING, useResponsiveDimensions } from '#/ui/theme/metrics';
import { shadow } from '#/ui/theme/shadow';
import { theme } from '#/ui/theme/theme';
import { ModalHost } from './ModalHost';
import { useBottomRoom } from './useBottomRoom';

/** A button of an alert. What it sets beyond title and action goes before the look that the alert chooses. */
export type AlertButton = Omit<ButtonProps, 'children' | 'onPress'> & {
  title: string;
  onPress: () => void;
  /** For what can't be undone. */
  warning?: boolean;
  /** The alert stays open when the button is pressed. */
  withoutDismiss?: boolean;
};

export type AlertProps = {
  isOpen: boolean;
  /** Called by a press beside the alert, by the cancel button and by each button, before its own action. */
  onDismiss: () => void;
  /** A press beside the alert does nothing. */
  staysOnPressBeside?: boolean;
  title: string;
  /** May hold one link. */
  description?: string;
  /** These words of the description are bold; a link stays plain text then. */
  boldMessage?: string;
  bodyTextCentered?: boolean;
  /** Takes the place of the description. */
  customBody?: ReactNode;
  buttons?: AlertButton[];
  showCancel?: boolean;
  cancelText?: string;
  onCancelCallback?: () => void;
  animationType?: 'none' | 'slide' | 'fade';
  /** In the middle of the screen instead of at its bottom. */
  centerModal?: boolean;
  increaseBottom?: boolean;
  increaseRadius?: boolean;
  yellowBackground?: boolean;
};

/** Asks or tells something over a dimmed screen. */
export function Alert(props: AlertProps) {
  const { isOpen, onDismiss, title, buttons = [], showCancel = true, cancelText, centerModal } = props;
  const { palette, typography } = theme;
  const { width } = useResponsiveDimensions();
  const bottomRoom = useBottomRoom();

  const cancel = () => {
    props.onCancelCallback?.();
    onDismiss();
  };

  return (
    <ModalHost
      accessibilityLabel={title}
      animationType={props.animationType ?? (centerModal ? 'fade' : 'slide')}
      contentStyle={[
        styles.card,
        {
          backgroundColor: props.yellowBackground ? palette.lightYellow : palette.white,
          borderRadius: props.increaseRadius ? 8 : 4,
          marginHorizontal: CONTENT_HORIZONTAL_PADDING(width),
          // Padding around the card would be the keyboard's.
          marginBottom: bottomRoom + (props.increaseBottom ? 40 : 16),
        },
      ]}
      isVisible={isOpen}
      onRequestClose={onDismiss}
      staysOnPressBeside={props.staysOnPressBeside}
      style={{ justifyContent: centerModal ? 'center' : 'flex-end' }}
    >
      <Text
        accessibilityRole="header"
        style={[typography.subTitle1, styles.title, { color: palette.grey1 }]}
        testID={`alertModal_${testIdOf(title)}`}
      >
        {title}
      </Text>
      <ScrollView alwaysBounceVertical={false} keyboardShouldPersistTaps="handled" style={styles.body}>
        {props.customBody ?? <AlertDescription {...props} />}
      </ScrollView>
      <View style={styles.buttons}>
        {buttons.map((button, position) => (
          <AlertAction button={button} isFirst={position === 0} key={button.title} onDismiss={onDismiss} />
        ))}
        {showCancel && (
          <Button
            center
            linkGreen
            maxWidth
            onPress={cancel}
            style={styles.cancel}
            testID={`alertModal_${testIdOf(cancelText || 'cancelButton')}`}
          >
            {cancelText || 'Cancel'}
          </Button>
        )}
      </View>
    </ModalHost>
  );
}

function AlertAction({ button, isFirst, onDismiss }: { button: AlertButton; isFirst: boolean; onDismiss: () => void }) {
  const { title, onPress, warning, withoutDismiss, style, ...otherProps } = button;
  const { palette } = theme;
  const { variant = isFirst || warning ? 'contained' : 'outlined', ...look } = otherProps;
  const isBusy = look.disabled || look.showSpinner;

  const press = () => {
    if (!withoutDismiss) onDismiss();
    onPress();
  };

  return (
    <Button
      center
      linkGreen={variant !== 'contained'}
      maxWidth
      onPress={press}
      style={[styles.button, warning && !isBusy && { backgroundColor: palette.supportingError }, style]}
      testID={`alertModal_${testIdOf(title)}_button`}
      variant={variant}
      {...look}
    >
      {title}
    </Button>
  );
}

function AlertDescription({ description = '', boldMessage, bodyTextCentered }: AlertProps) {
  const { palette, typography } = theme;
  const testID = `alertModal_${testIdOf(description)}`;

  if (boldMessage) {
    return (
      <Text style={styles.boldDescription} testID={testID}>
        {description.split(boldMessage).map((part, position) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the parts never change places
          <Fragment key={position}>
            {position > 0 && <Text style={styles.bold}>{boldMessage}</Text>}
            {part}
          </Fragment>
        ))}
      </Text>
    );
  }
  return (
    <Text style={[typography.body2, { color: palette.grey2 }, bodyTextCentered && styles.centered]} testID={testID}>
      {description ? <FirstLinkText linkStyle={styles.link}>{description}</FirstLinkText> : null}
    </Text>
  );
}

const styles = StyleSheet.create({
  card: { flexShrink: 1, padding: 16, maxHeight: '90%' },
  title: { textAlign: 'center', marginBottom: 8 },
  body: { flexGrow: 0 },
  // Below the last button the card's own padding is room enough.
  buttons: { marginTop: 16, marginBottom: -8 },
  button: { padding: 16, marginBottom: 8, ...shadow({ offsetY: 3, radius: 5, opacity: 0.12, elevation: 5 }) },
  cancel: { padding: 12 },
  centered: { textAlign: 'center' },
  link: { textDecorationLine: 'underline' },
  boldDescription: {
    ...theme.typography.body2,
    lineHeight: 16,
    color: '#45564F',
    textAlign: 'center',
  },
  bold: { fontFamily: theme.typography.subTitle2.fontFamily },
});
