/*
 * Builds the table from one row for the stamps, written out here, and one for each entry of
 * `premiumBenefits`, in the order of that list. With `isCompared` it also gets a head with the two
 * programmes, a last line with the yearly cost, and marks on the rows: stamps count for both
 * programmes, the other benefits for premium alone. Without it there are no columns at all, since
 * `BenefitRow` gets no `programmes`. Head, rows and cost are separate flex rows that line up only
 * because their last two cells share `PROGRAMME_WIDTH`.
 */
import { Image, type ImageRequireSource, StyleSheet, View } from 'react-native';
import { membership } from '#/ui/assets/membership';
import { membershipCards } from '#/ui/assets/membershipCards';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { BenefitRow, PROGRAMME_WIDTH } from './BenefitRow';
import { premiumBenefits } from './premiumBenefits';

/**
 * `BenefitRow` uses these in place of ids made from the title, so the wording of the stamps row
 * can change without changing them. The second line of its description has an id of its own.
 */
const stampIds = {
  icon: 'membershipModal_ampersandImage',
  title: 'membershipModal_stampsPromoText',
  description: 'membershipModal_collectStampsText',
};

/** What the memberships give; `isCompared` sets rewards and premium side by side. */
export const Benefits = ({ isCompared }: { isCompared: boolean }) => (
  <View style={styles.table}>
    {isCompared && (
      <View style={styles.head}>
        <Text style={styles.heading} testID="membershipModal_yourBenefitsText">
          Your Benefits
        </Text>
        <Programme name="Rewards" picture={membershipCards.rewardsCardPromo} />
        <Programme name="Premium" picture={membershipCards.premiumCardPromo} />
      </View>
    )}
    <BenefitRow
      description={
        <Text>
          1 Stamp for every $10 spent in a purchase. 10 Stamps = $5 reward{'\n'}
          <Text testID="membershipModal_ebooksIncludedText">eBooks and audiobooks included</Text>
        </Text>
      }
      icon={membership.stamp}
      programmes={isCompared ? { rewards: true, premium: true } : undefined}
      testIDs={stampIds}
      title="Collect stamps to save with Rewards"
    />
    {premiumBenefits.map((benefit) => (
      <BenefitRow
        key={benefit.title}
        {...benefit}
        programmes={isCompared ? { rewards: false, premium: true } : undefined}
      />
    ))}
    {isCompared && (
      <View style={styles.cost}>
        <Text style={styles.heading} testID="membershipModal_yearlyCostText">
          Yearly Cost
        </Text>
        <Text style={styles.price} testID="membershipModal_rewardsCostText">
          FREE
        </Text>
        <Text style={styles.price} testID="membershipModal_premiumCostText">
          $39.99{'\n'}
          <Text style={styles.year}>/year</Text>
        </Text>
      </View>
    )}
  </View>
);

/**
 * Heads one column of the comparison. The name is shown as it is and goes into the ids in small
 * letters: "Premium" gives `membershipModal_premiumCardPromoImage` and
 * `membershipModal_premiumText`.
 */
const Programme = ({ name, picture }: { name: string; picture: ImageRequireSource }) => (
  <View style={styles.programme}>
    <Image
      resizeMode="contain"
      source={picture}
      style={styles.card}
      testID={`membershipModal_${name.toLowerCase()}CardPromoImage`}
    />
    <Text style={styles.programmeName} testID={`membershipModal_${name.toLowerCase()}Text`}>
      {name}
    </Text>
  </View>
);

const { palette, spacing, typography } = theme;

/**
 * `heading` has `flex: 1` and so pushes the two columns, 2 × 52 = 104 wide, to the right edge in
 * both the head and the cost line, just as the texts do in a `BenefitRow`. A different width in
 * `programme` or `price` would move them out of line with the marks. The padding at the sides
 * belongs to `table` alone, so that all the lines start and end at the same place. The promo card,
 * 48 wide, has to fit into the 52 of its column.
 */
const styles = StyleSheet.create({
  table: {
    paddingHorizontal: spacing(1.25),
    borderWidth: 1,
    borderRadius: 12,
    borderColor: palette.lightTan,
    backgroundColor: palette.white,
  },
  head: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    paddingVertical: spacing(1.5),
    borderBottomWidth: 1,
    borderColor: palette.lightTan,
  },
  heading: { ...typography.subTitle1, flex: 1, letterSpacing: 0.2, color: palette.grey1 },
  programme: { width: PROGRAMME_WIDTH, alignItems: 'center', gap: spacing(0.5) },
  programmeName: { ...typography.subTitle2, fontSize: 12, letterSpacing: 0.2, color: palette.grey1 },
  card: { width: 48, height: 30 },
  cost: { flexDirection: 'row', alignItems: 'center', paddingVertical: spacing(2) },
  price: {
    ...typography.subTitle2,
    width: PROGRAMME_WIDTH,
    letterSpacing: 0.2,
    textAlign: 'center',
    color: palette.grey1,
  },
  year: { ...typography.caption, color: palette.grey3 },
});
