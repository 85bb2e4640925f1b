/*
 * Draws a toast's card: a message, perhaps with a bold ending, and perhaps a button. `ToastHost`
 * picks a renderer by the toast's type, and that renderer maps the message and data to the card's
 * props. Colours come from the theme.
 */
import type { ReactNode } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import { shadow } from '#/ui/theme/shadow';
import { type Theme, theme } from '#/ui/theme/theme';
import { type ToastData, ToastStyle, ToastTypes } from './toasts';

/**
 * Read once at load, so it doesn't follow a later change of the window; `maxWidth` keeps the card
 * inside a narrower parent. A window of 390 gives 366, which leaves 12 on either side when
 * centred.
 */
const CARD_WIDTH = Dimensions.get('window').width - 24;

type ToastPopupProps = {
  descriptionString: ReactNode;
  boldDescriptionString?: string;
  theme: Theme;
  onPress?: () => void;
  titleButton?: string;
  style?: ToastStyle;
};

/** The card of a toast. */
export function ToastPopup(props: ToastPopupProps) {
  const { descriptionString, boldDescriptionString, theme, onPress, titleButton, style } = props;
  const { palette, typography } = theme;
  const text = [typography.body2, { color: palette.grey1 }];
  return (
    <View
      style={[styles.card, { borderColor: style === ToastStyle.Error ? palette.supportingError : palette.linkGreen }]}
    >
      <Text style={[styles.description, text]}>
        {descriptionString}
        {boldDescriptionString && <Text style={[text, styles.bold]}> {boldDescriptionString}</Text>}
      </Text>
      {titleButton ? (
        <Touchable onPress={onPress} style={styles.button}>
          <Text style={[typography.button.small, styles.buttonText, { color: palette.linkGreen }]}>{titleButton}</Text>
        </Touchable>
      ) : null}
    </View>
  );
}

type RendererProps = { message: ReactNode; data: ToastData };

/**
 * Passes on neither label nor bold text, so these have no effect in a toast of this type.
 */
function NoActionToast({ message, data }: RendererProps) {
  return <ToastPopup descriptionString={message} style={data.style} theme={theme} />;
}

/**
 * Leaves out `style`, so the border is green whatever the data say.
 */
function WithActionToast({ message, data }: RendererProps) {
  return (
    <ToastPopup
      boldDescriptionString={data.secondary}
      descriptionString={message}
      onPress={data.onPress}
      theme={theme}
      titleButton={data.label}
    />
  );
}

/**
 * `ToastHost` indexes this by type, so a new member of `ToastTypes` needs an entry here.
 */
export const toastRenderers = {
  [ToastTypes.NoAction]: NoActionToast,
  [ToastTypes.WithAction]: WithActionToast,
};

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    width: CARD_WIDTH,
    maxWidth: '100%',
    paddingVertical: 16,
    paddingLeft: 16,
    paddingRight: 20,
    borderWidth: 1,
    borderLeftWidth: 4,
    borderRadius: 4,
    backgroundColor: theme.palette.white,
    ...shadow({ offsetY: 4, radius: 9, opacity: 0.1, elevation: 4 }),
  },
  description: { flex: 1 },
  bold: { fontFamily: theme.typography.subTitle2.fontFamily },
  button: { alignSelf: 'stretch', justifyContent: 'center', marginLeft: 8 },
  buttonText: { letterSpacing: 0.4, textAlign: 'right' },
});
