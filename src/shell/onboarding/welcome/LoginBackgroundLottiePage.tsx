/*
 * Lays out one panel of the welcome strip: a background that fills it, an animation above that,
 * and title and description on top. The order of the children makes the layers, so the text has to
 * come last.
 */
import { type ImageRequireSource, StyleSheet, View } from 'react-native';
import { LoopingAnimation } from '#/platform/LoopingAnimation';
import { FastImage } from '#/ui/book/FastImage';
import { Text } from '#/ui/text/Text';
import { useTheme } from '#/ui/theme/ThemeProvider';

type PageProps = {
  title: string;
  description: string;
  animation: object;
  background: ImageRequireSource;
  /**
   * Reaches only aria-hidden: panels outside the view stay mounted, and without it a screen reader
   * would read them too. The animation isn't told of it.
   */
  isShown: boolean;
  /** Where the text begins, from the top of the screen. */
  logoYPosition: number;
};

/** A picture that comes alive, with what it stands for written over it. */
export function LoginBackgroundLottiePage(props: PageProps) {
  const { palette, spacing, typography } = useTheme();
  return (
    <View aria-hidden={!props.isShown} style={[styles.page, { backgroundColor: palette.lightYellow }]}>
      <FastImage source={props.background} contentFit="cover" style={StyleSheet.absoluteFill} />
      <LoopingAnimation animation={props.animation} />
      <View style={[styles.text, { top: props.logoYPosition, gap: spacing(0.5), paddingHorizontal: spacing(2) }]}>
        <Text accessibilityRole="header" style={[typography.heading1, styles.centred]}>
          {props.title}
        </Text>
        <Text style={[typography.body1, styles.centred, styles.description, { color: palette.grey2 }]}>
          {props.description}
        </Text>
      </View>
    </View>
  );
}

/**
 * flex gives each panel an equal share of the strip, on which the carousel's steps rely. The
 * hidden overflow keeps a panel's picture from reaching into its neighbour.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  text: { position: 'absolute', left: 0, right: 0, alignItems: 'center' },
  centred: { textAlign: 'center' },
  description: { maxWidth: '95%', lineHeight: 20 },
});
