import { type ImageRequireSource, StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle, useDerivedValue } from 'react-native-reanimated';
import { device } from '#/platform/device';
import { LoopingAnimation } from '#/platform/LoopingAnimation';
import { FastImage } from '#/ui/book/FastImage';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { Mist } from './Mist';

type PlaceInCarousel = {
  index: number;
  count: number;
  /** How many pages the carousel has moved on so far; between two whole numbers while it slides. */
  position: SharedValue<number>;
};

type PageProps = {
  title: string;
  description: string;
  animation: object;
  background: ImageRequireSource;
  place: PlaceInCarousel;
  isShown: boolean;
  isMoving: boolean;
  /** Where the text begins, from the top of the screen. */
  logoYPosition: number;
};

/** A picture that comes alive, with what it stands for written over it. */
export function LoginBackgroundLottiePage(props: PageProps) {
  const distance = useDistance(props.place);
  const movingStyle = useAnimatedStyle(() => ({ transform: [{ translateX: `${100 * distance.get()}%` }] }));
  // Two texts never pass through the picture at once.
  const fadingStyle = useAnimatedStyle(() => ({ opacity: 1 - 2 * Math.min(0.5, Math.abs(distance.get())) }));

  return (
    <Animated.View aria-hidden={!props.isShown} style={[StyleSheet.absoluteFill, styles.page, movingStyle]}>
      <FastImage source={props.background} contentFit="cover" style={StyleSheet.absoluteFill} />
      <LoopingAnimation animation={props.animation} isPlaying={props.isShown && props.isMoving} />
      <Mist textTop={props.logoYPosition} />
      <Animated.View style={[styles.text, { top: props.logoYPosition }, fadingStyle]}>
        <Text accessibilityRole="header" style={styles.title}>
          {props.title}
        </Text>
        <Text lineBreakStrategyIOS="push-out" style={styles.description} textBreakStrategy="balanced">
          {props.description}
        </Text>
      </Animated.View>
    </Animated.View>
  );
}

/** How many pages to the right of the window a page stands. Behind the last one comes the first. */
const useDistance = ({ index, count, position }: PlaceInCarousel) =>
  useDerivedValue(() => {
    const pagesAhead = (((index - position.get()) % count) + count) % count;
    return pagesAhead > count - 1 ? pagesAhead - count : pagesAhead;
  });

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  page: { overflow: 'hidden', backgroundColor: palette.lightYellow },
  text: {
    position: 'absolute',
    left: 0,
    right: 0,
    alignItems: 'center',
    gap: spacing(0.5),
    paddingHorizontal: spacing(2),
  },
  title: {
    ...(device.isTablet ? typography.heading1 : typography.heading2),
    color: palette.grey1,
    textAlign: 'center',
  },
  description: { ...typography.body1, maxWidth: '95%', lineHeight: 20, color: palette.grey2, textAlign: 'center' },
});
