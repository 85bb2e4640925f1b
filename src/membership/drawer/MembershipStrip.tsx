import { Image, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { icons } from '#/ui/assets/icons';
import { membership } from '#/ui/assets/membership';
import { Touchable } from '#/ui/buttons/Touchable';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { CardMiniature } from '../card/CardMiniature';
import { STAMPS_FOR_REWARD } from '../card/Stamps';
import { useMembershipContext } from '../MembershipContext';
import { type MembershipType, type MemberType, useMembershipType } from '../membershipType';

/** So far, in points, the strip gives way to a finger; pulled half as far, or faster than this in a second, it opens. */
const PULL = 64;
const OPENING_SPEED = 300;

/** Opens at a press, or when it is pulled upwards. */
export function MembershipStrip({ onOpen }: { onOpen: () => void }) {
  const lift = useSharedValue(0);
  const pull = Gesture.Pan()
    .activeOffsetY(-8)
    .failOffsetY(8)
    .onUpdate(({ translationY }) => lift.set(PULL * (1 - Math.exp(Math.min(0, translationY) / PULL))))
    .onEnd(({ translationY, velocityY }) => {
      if (translationY < -PULL / 2 || velocityY < -OPENING_SPEED) scheduleOnRN(onOpen);
    })
    .onFinalize(() => lift.set(withSpring(0, { overshootClamping: true })));

  const lifted = useAnimatedStyle(() => ({ transform: [{ translateY: -lift.get() }] }));
  return (
    <GestureDetector gesture={pull}>
      <Animated.View style={[styles.strip, lifted]}>
        <Touchable onPress={onOpen} style={styles.line} testID="homepage_membershipDrawerClosed">
          <Summary />
          <Icon source={icons.chevronUp} testID="membershipModal_openModalButton" />
        </Touchable>
        <View style={styles.below} />
      </Animated.View>
    </GestureDetector>
  );
}

function Summary() {
  const type = useMembershipType();
  const rewards = useMembershipContext((holder) => holder.rewards);
  const hasFailed = useMembershipContext(({ isMembershipInfoError }) => isMembershipInfoError);
  if (hasFailed) return <CardLine {...unknown[type]} />;
  if (type === 'guest' || type === 'legacy' || type === 'employee') return <CardLine {...known[type]} />;
  return (
    <View style={styles.summary}>
      <Text style={styles.label}>
        Rewards<Text style={styles.value}> ${rewards?.rewardsDollarsAvailable}</Text>
      </Text>
      <View style={styles.stamps}>
        <Image source={membership.stamp} style={styles.stamp} />
        <Text style={styles.label}>
          Stamps
          <Text style={styles.value}>
            {' '}
            {rewards?.stamps}/{STAMPS_FOR_REWARD}
          </Text>
        </Text>
      </View>
    </View>
  );
}

type Line = { card: MemberType; text: string };

const CardLine = ({ card, text }: Line) => (
  <View style={styles.summary}>
    <CardMiniature type={card} />
    <Text style={styles.label}>{text}</Text>
  </View>
);

const known: Record<'guest' | 'legacy' | 'employee', Line> = {
  guest: { card: 'premium', text: 'Join Membership' },
  legacy: { card: 'legacy', text: 'My Membership' },
  employee: { card: 'employee', text: 'My Bookseller Discount' },
};

/** When nobody knows what the customer has collected. */
const unknown: Record<MembershipType, Line> = {
  guest: { card: 'legacy', text: 'Membership' },
  legacy: { card: 'legacy', text: 'Membership' },
  legacyRewards: { card: 'legacy', text: 'Membership' },
  rewards: { card: 'rewards', text: 'Rewards' },
  premium: { card: 'premium', text: 'Premium Membership' },
  employee: { card: 'employee', text: 'Bookseller Discount' },
};

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  strip: {
    borderTopWidth: 1,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    borderColor: palette.lightTan,
    backgroundColor: palette.lightYellow,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing(2), height: 52, paddingHorizontal: spacing(2) },
  // What comes into sight under the strip while it is pulled up.
  below: { position: 'absolute', top: '100%', left: 0, right: 0, height: PULL, backgroundColor: palette.lightYellow },
  summary: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing(1.5) },
  label: { ...typography.subTitle2, color: palette.grey1 },
  value: { ...typography.body2, color: palette.grey1 },
  stamps: { flexDirection: 'row', alignItems: 'center', gap: spacing(0.5), marginLeft: spacing(1.5) },
  stamp: { width: 28, height: 28 },
});
