import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { FadeIn, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { icons } from '#/ui/assets/icons';
import { Touchable } from '#/ui/buttons/Touchable';
import { Icon } from '#/ui/Icon';
import { theme } from '#/ui/theme/theme';
import { useBar } from '#/ui/toasts/bars';
import { StripSummary } from './StripSummary';

/** So far, in points, the strip gives way to a finger. */
const PULL = 64;
/** Let go further up, or in a faster movement (in points a second), it opens. */
const OPENING_DISTANCE = 32;
const OPENING_SPEED = 300;

/** The closed drawer. It opens at a press, or when it is pulled upwards. */
export function MembershipStrip({ onOpen }: { onOpen: () => void }) {
  const lift = useSharedValue(0);
  const pull = Gesture.Pan()
    .activeOffsetY(-8)
    .failOffsetY(8)
    .onUpdate(({ translationY }) => lift.set(PULL * (1 - Math.exp(Math.min(0, translationY) / PULL))))
    .onEnd(({ translationY, velocityY }) => {
      if (translationY < -OPENING_DISTANCE || velocityY < -OPENING_SPEED) scheduleOnRN(onOpen);
    })
    .onFinalize(() => lift.set(withTiming(0)));

  const lifted = useAnimatedStyle(() => ({ transform: [{ translateY: -lift.get() }] }));
  const revealed = useAnimatedStyle(() => ({ height: lift.get() }));
  return (
    <View ref={useBar()}>
      <GestureDetector gesture={pull}>
        <Animated.View style={[styles.strip, lifted]}>
          <Animated.View entering={FadeIn}>
            <Touchable onPress={onOpen} style={styles.line} testID="homepage_membershipDrawerClosed">
              <StripSummary />
              <View accessibilityLabel="Membership" role="img" testID="membershipModal_openModalButton">
                <Icon source={icons.chevronUp} />
              </View>
            </Touchable>
          </Animated.View>
          <Animated.View style={[styles.below, revealed]} />
        </Animated.View>
      </GestureDetector>
    </View>
  );
}

/** The strip as long as nobody can say what stands in it. */
export const EmptyStrip = () => (
  <View style={styles.strip}>
    <View style={styles.line} />
  </View>
);

const { palette, spacing } = theme;

const styles = StyleSheet.create({
  strip: {
    borderTopWidth: 1,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    borderColor: palette.lightTan,
    backgroundColor: palette.lightYellow,
  },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(2),
    height: 52,
    paddingHorizontal: spacing(2),
  },
  // Fills the gap while the strip is pulled up. Any higher, it would let a browser scroll the whole page.
  below: { position: 'absolute', top: '100%', left: 0, right: 0, backgroundColor: palette.lightYellow },
});
