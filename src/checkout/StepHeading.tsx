/*
 * Shows the number and title of an open checkout step and moves the user to it when the step
 * before is done. The visit's `next` names the step to go to; the heading that matches it clears
 * the mark and turns to its own title within the surrounding scroll area. Since the mark is
 * shared, whichever heading handles it uses it up for all.
 */
import { useContext, useEffect, useRef } from 'react';
import { StyleSheet, type TextInstance, View } from 'react-native';
import { useCartContext } from '#/cart/CartContext';
import { turnTo } from '#/platform/turnTo';
import { isTyping } from '#/platform/typing';
import { ScrollArea } from '#/ui/screens/scrollArea';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { type CheckoutStep, numberOf } from './steps';
import { useCheckoutVisit, useVisitState } from './visit/checkoutVisit';

type StepHeadingProps = { step: CheckoutStep; title: string; numberTestID?: string; titleTestID?: string };

/**
 * The number and the name of a step of checkout. Whoever has completed the one before is led there, and so hears of it,
 * unless they are at work already.
 */
export function StepHeading({ step, title, numberTestID, titleTestID }: StepHeadingProps) {
  // Worked out from the cart, so the number follows when the cart changes.
  const number = useCartContext(({ cartData }) => numberOf(step, cartData));
  const visit = useCheckoutVisit();
  // Selects a plain boolean, so other changes of the visit do not render the heading again.
  const isNext = useVisitState(({ next }) => next === step);
  const heading = useRef<TextInstance>(null);
  const area = useContext(ScrollArea);
  useEffect(() => {
    if (!isNext || !heading.current) return;
    // Cleared even if the user is typing and no turn follows; otherwise the mark would linger and
    // could pull them away later. The effect then runs once more with `isNext` false and stops at
    // its first line.
    visit.setState({ next: undefined });
    if (!isTyping()) turnTo(heading.current, area?.current ?? null);
  }, [isNext, visit, area]);

  return (
    <View style={styles.row}>
      <View style={styles.circle}>
        <Text style={styles.number} testID={numberTestID}>
          {number}
        </Text>
      </View>
      <Text accessibilityRole="header" ref={heading} style={styles.title} testID={titleTestID}>
        {title}
      </Text>
    </View>
  );
}

const { palette, typography } = theme;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  circle: {
    width: 28,
    height: 28,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.primaryGreen,
  },
  number: { ...typography.subTitle2, letterSpacing: 0, color: palette.white },
  // The ring of a browser keeps off the letters.
  title: { ...typography.heading3, flexShrink: 1, color: palette.grey1, outlineOffset: 2 },
});
