/*
 * Turns three fixed pages in an endless loop behind the welcome screen. A timer raises the step,
 * the step drives an animated position, and each page works out its own place from that position.
 * Both effects stop when the screen loses focus or the customer prefers reduced motion.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated';
import { useReducedMotion } from '#/platform/reducedMotion';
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

const STAY_MS = 3000;
const SLIDE_MS = 500;
/** The pages behind the first one, pictures and animations, load when the customer has seen that. */
const FIRST_LOOK_MS = 1000;

/** Pages that follow one another round and round, while they are seen by somebody who likes that. */
export function LoginBackgroundCarousel({ logoYPosition }: { logoYPosition: number }) {
  // Counts up without wrapping, so the slide from the last page to the first still runs forwards:
  // step 3 moves the position from 2 to 3, and 3 % 3 shows page 0.
  const [step, setStep] = useState(0);
  const position = useSharedValue(0);
  const isFocused = useIsFocused();
  // The hook stands first because && would skip it on some renders if it came second.
  const isMoving = !useReducedMotion() && isFocused;
  const [loadedPages, setLoadedPages] = useState(1);

  useEffect(() => {
    if (!isMoving) return;
    const timer = setTimeout(setLoadedPages, FIRST_LOOK_MS, pages.length);
    return () => clearTimeout(timer);
  }, [isMoving]);

  // Each new step runs this again, which keeps the loop going. The 500 ms slide is part of the
  // 3000 ms, so a page rests for about 2500. After a pause the same step gets its full time again.
  useEffect(() => {
    if (!isMoving) return;
    position.set(withTiming(step, { duration: SLIDE_MS, easing: Easing.inOut(Easing.cubic) }));
    const timer = setTimeout(setStep, STAY_MS, step + 1);
    return () => clearTimeout(timer);
  }, [step, position, isMoving]);

  return (
    <View testID="Carousel" style={StyleSheet.absoluteFill}>
      {pages.slice(0, loadedPages).map((page, index) => (
        <LoginBackgroundLottiePage
          key={page.title}
          {...page}
          place={{ index, count: pages.length, position }}
          isMoving={isMoving}
          isShown={index === step % pages.length}
          logoYPosition={logoYPosition}
        />
      ))}
    </View>
  );
}
