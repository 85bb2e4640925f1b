/*
 * Shows the member's number, the dollars and stamps collected, and how stamps are earned. The
 * number and the look come from the parent, but the balances come straight from the membership
 * context, so the card follows an `updateRewards` without new props. A balance that isn't known is
 * shown as dashes, never as zero.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { useMembershipContext } from '../MembershipContext';
import { type Back, useCardSize } from './cardLooks';
import { STAMPS_FOR_REWARD, Stamps } from './Stamps';

type CardBackProps = { name: string; look: Back; number: string };

/** The side of the card that tells what the member has collected. */
export function CardBack({ name, look, number }: CardBackProps) {
  // Without `rewards` both values are undefined, which gives "$ – –", read out as "unknown", and a
  // dash for the stamps. `??` lets a real 0 through as "$0". For the circles the stamps are turned
  // into a number: '7' gives 7, and a text that is no number gives 0, while undefined is passed on
  // so that `Stamps` can tell unknown from none.
  const { rewardsDollarsAvailable: dollars, stamps } = useMembershipContext(({ rewards }) => rewards) ?? {};
  const size = useCardSize();
  // From 320 upwards the card has its full measures. At 319 the padding drops from 24 to 16, the
  // gap between the balances from 42 to 24, and the values to a font size of 20.
  const isNarrow = size.width < 320;
  const color = { color: look.text };
  // Start of all the ids on this side. Two of them vary: the amount has one only when the dollars
  // are known, and the small print's has "Stamp" in it for every card but the one named 'premium'.
  const id = `membershipModal_${name}Card`;

  // Later styles win in these arrays, so the narrow ones must follow the normal ones. The space in
  // the small print that can't break keeps "10 stamps" on one line.
  return (
    <View style={[styles.card, size, isNarrow && styles.narrowCard, { backgroundColor: look.ground }]}>
      <View>
        <Text style={[styles.label, color]} testID={`${id}MemberNumber`}>
          Member Number
        </Text>
        <Text style={[styles.value, isNarrow && styles.narrowValue, color]} testID={`${id}DetailsText`}>
          {number}
        </Text>
      </View>
      <View style={[styles.balances, isNarrow && styles.narrowBalances]}>
        <View>
          <Text style={[styles.label, color]} testID={`${id}RewardsText`}>
            Rewards
          </Text>
          <Text
            accessibilityLabel={dollars === undefined ? 'unknown' : undefined}
            style={[styles.value, isNarrow && styles.narrowValue, { color: look.accent }]}
            testID={dollars === undefined ? undefined : `${id}RewardsAmount`}
          >
            ${dollars ?? ' – –'}
          </Text>
        </View>
        <View style={styles.stamps}>
          <Text style={[styles.label, color]} testID={`${id}StampsCountText`}>
            Stamps{' '}
            <Text style={styles.count}>
              {stamps ?? '-'}/{STAMPS_FOR_REWARD}
            </Text>
          </Text>
          <View style={styles.circles}>
            <Stamps
              color={look.accent}
              count={stamps === undefined ? undefined : Number(stamps) || 0}
              testID={`${id}StampsCount`}
            />
          </View>
        </View>
      </View>
      <Text
        style={[styles.smallPrint, { color: look.smallPrint }]}
        testID={`${id}${name === 'premium' ? '' : 'Stamp'}DescriptionText`}
      >
        Earn 1 stamp for every $10 spent in a purchase! 10{'\u00a0'}stamps = $5 reward*
      </Text>
      <Image resizeMode="contain" source={look.ampersand} style={styles.ampersand} testID={`${id}AmpersandImage`} />
    </View>
  );
}

const { typography } = theme;

/**
 * The ampersand is placed absolutely and so takes no part in `space-between`, which spreads the
 * number, the balances and the small print over the height. `flexShrink` lets the stamps give way
 * when the dollars need room.
 */
const styles = StyleSheet.create({
  card: { justifyContent: 'space-between', padding: 24, borderRadius: 14 },
  narrowCard: { padding: 16 },
  label: { ...typography.subTitle2, lineHeight: 20 },
  count: { fontFamily: typography.body2.fontFamily },
  value: { ...typography.heading2, lineHeight: 30 },
  narrowValue: { fontSize: 20, lineHeight: 24 },
  balances: { flexDirection: 'row', gap: 42 },
  narrowBalances: { gap: 24 },
  stamps: { flexShrink: 1 },
  // On a line with the dollars beside them.
  circles: { flexGrow: 1, justifyContent: 'center' },
  smallPrint: { ...typography.caption, lineHeight: 16 },
  ampersand: { position: 'absolute', top: 20, right: 20, width: 48, height: 48 },
});
