/*
 * Renders the closing step of checkout, a heading and, once the step is reached, the cart's lines
 * grouped into sections. The cart goes through reviewSectionsOf, and each resulting line is handed
 * to ReviewLine together with its section's key. Until progress marks the step as complete only
 * the heading shows, so no sections are worked out before then.
 */
import { StyleSheet, View } from 'react-native';
import { useCartContext } from '#/cart/CartContext';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { StepHeading } from '../StepHeading';
import { CheckoutStep, CheckoutStepState } from '../steps';
import { useVisitState } from '../visit/checkoutVisit';
import { determineStep } from '../visit/progress';
import { ReviewLine } from './ReviewLine';
import { reviewSectionsOf } from './reviewSections';

const TEST_ID = 'checkoutScreen_reviewSubmit';

/** The last step of checkout: what the customer is about to buy. */
export function ReviewSubmit() {
  const cart = useCartContext(({ cartData }) => cartData);
  // For this step COMPLETE serves as "reached". The selector gives a plain boolean, so other
  // progress leaves its result unchanged.
  const isReached = useVisitState(
    ({ progress }) => determineStep(progress, CheckoutStep.REVIEW) === CheckoutStepState.COMPLETE,
  );
  // A line's key joins its id and its place, since one id can occur twice in a section: "ci1 0"
  // and "ci1 1" stay apart. ReviewLine gets all items of the cart, not just this section's lines,
  // because it compares across sections.
  return (
    <View style={styles.column}>
      <StepHeading
        numberTestID={`${TEST_ID}_${isReached ? 'stepNumber' : 'stepNumberText'}`}
        step={CheckoutStep.REVIEW}
        title="Review & Submit"
        titleTestID={`${TEST_ID}_reviewSubmitText`}
      />
      {isReached && (
        <View style={styles.column} testID={`${TEST_ID}_reviewSummaryText`}>
          {reviewSectionsOf(cart).map(({ key, heading, testID, lines }) => (
            <View key={key} style={styles.column}>
              <Text style={styles.heading} testID={`${TEST_ID}_${testID}`}>
                {heading}
              </Text>
              {lines.map((line, place) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: two parcels may share a line
                <ReviewLine items={cart.items} key={`${line.id} ${place}`} line={line} section={key} />
              ))}
            </View>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 20 },
  heading: { ...theme.typography.subTitle1, lineHeight: 22, color: theme.palette.grey1 },
});
