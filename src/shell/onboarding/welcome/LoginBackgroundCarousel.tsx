/*
 * Shows the welcome pages side by side on one wide strip and moves the strip by a timer. The index
 * in shown drives everything: its effect starts the slide to that panel and sets the timer that
 * raises the index, which runs the effect again. The shared position carries the slide to the
 * strip's style without rendering the panels anew.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { logInImages } from '#/ui/assets/logInImages';
import { LoginBackgroundLottiePage } from './LoginBackgroundLottiePage';

const { lotties, images } = logInImages;

const pages = [
  {
    title: 'Welcome to the Q&F App!',
    description: "Make sure you're always booked.",
    animation: lotties.shopping,
    background: images.backgrounds.right,
  },
  {
    title: 'Find a Store',
    description: 'Use the store locator to find your nearest Quillfield!',
    animation: lotties.cafe,
    background: images.backgrounds.left,
  },
  {
    title: 'Membership Made Easy',
    description: 'Get easy access to your Membership Card and enjoy exclusive member benefits!',
    animation: lotties.member,
    background: images.backgrounds.middle,
  },
];

/** The first page comes once more at the end: from there the strip jumps back to its start unseen. */
const panels = [...pages, ...pages.slice(0, 1)];

const STAY_MS = 3000;
const SLIDE_MS = 500;

/** Pages that follow one another by themselves. The customer can't move them. */
export function LoginBackgroundCarousel({ logoYPosition }: { logoYPosition: number }) {
  const [shown, setShown] = useState(0);
  const position = useSharedValue(0);

  // With three pages there are four panels, and shown runs 0, 1, 2, 3 and back to 0. Panel 3 looks
  // like panel 0, so it stays only for the 500 ms of its slide; then the position is set to 0
  // without animation. The 3000 ms of the other panels include their slide, which leaves panels 1
  // and 2 at rest for 2500.
  useEffect(() => {
    const isLast = shown === panels.length - 1;
    position.set(shown === 0 ? 0 : withTiming(shown, { duration: SLIDE_MS, easing: Easing.inOut(Easing.cubic) }));
    const timer = setTimeout(() => setShown(isLast ? 0 : shown + 1), isLast ? SLIDE_MS : STAY_MS);
    return () => clearTimeout(timer);
  }, [shown, position]);

  // A percentage in translateX refers to the strip's own width. With four panels, position 1 gives
  // -25%, which is one panel.
  const stripStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: `${(-100 * position.get()) / panels.length}%` }],
  }));

  return (
    <Animated.View testID="Carousel" style={[styles.strip, stripStyle]}>
      {panels.map((page, index) => (
        <LoginBackgroundLottiePage
          // biome-ignore lint/suspicious/noArrayIndexKey: the panels never change places
          key={index}
          {...page}
          index={index}
          position={position}
          isShown={index === shown}
          logoYPosition={logoYPosition}
        />
      ))}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', width: `${100 * panels.length}%`, height: '100%' },
});
