/*
 * Offers the plans in a sheet that ends in one of three ways: adding to the cart with a plan,
 * adding without one, or dismissing. On mounting it proposes the last plan to the parent unless
 * one is selected already. The parent holds the selection, and this component reports each change
 * to it. Adding and dismissing both close the sheet through `closeWarrantyModal`.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { DELIVERY_OPTIONS } from '#/cart/delivery/deliveryOptions';
import type { ProtectionPlan } from '#/product/records';
import { FilledButton } from '#/product/sections/FilledButton';
import { icons } from '#/ui/assets/icons';
import { Button } from '#/ui/buttons/Button';
import { Touchable } from '#/ui/buttons/Touchable';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { CoveredBy, PlanTerms } from './CoveredBy';
import { ACCIDENTS } from './coverage';
import { PlanSheet } from './PlanSheet';

type ProtectionPlanDetailsProps = {
  shouldOpenModal: boolean;
  closeWarrantyModal: () => void;
  /** The shortest first. */
  protectionPlans: readonly ProtectionPlan[];
  /**
   * While it is missing, the sheet shows the recommended plan as chosen.
   */
  selectedProtectionPlan?: ProtectionPlan;
  /** The sheet opens with the longest plan chosen. That isn't the customer's word yet: they may only read the terms. */
  setSelectedProtectionPlan: (plan?: ProtectionPlan, isConfirmed?: boolean) => void;
  /**
   * `withPlan` tells only whether there is a plan, not which one.
   */
  addToCart: (option: DELIVERY_OPTIONS, withPlan?: boolean) => void;
  selectedDeliveryOption?: DELIVERY_OPTIONS;
};

/** Offers a protection plan before a device goes into the cart. */
export function ProtectionPlanDetails(props: ProtectionPlanDetailsProps) {
  const { protectionPlans, setSelectedProtectionPlan, closeWarrantyModal } = props;
  // The last plan is the longest only because the list is sorted by term. With another order the
  // wrong tile would get the band and be proposed.
  const recommended = protectionPlans.at(-1);
  // Keeps the tiles and the button in step before the parent has taken up the proposal. With plans
  // of 2 and 3 years and none selected, the 3-year tile is marked and the button offers 3 years.
  const shown = props.selectedProtectionPlan ?? recommended;

  // An effect event reads the current props without making them dependencies of the effect. The
  // check keeps a plan that is already selected from being replaced, and `false` marks the
  // proposal as not confirmed.
  const propose = useEffectEvent(() => {
    if (!props.selectedProtectionPlan) setSelectedProtectionPlan(recommended, false);
  });
  // The empty list makes mounting the trigger. A later change of `shouldOpenModal` or of the plans
  // doesn't propose again.
  useEffect(() => propose(), []);

  // Serves both buttons. The plan is reported first, because `addToCart` isn't told which one it
  // is; called without a plan, the same step clears the proposal made on mounting.
  function add(plan?: ProtectionPlan) {
    setSelectedProtectionPlan(plan);
    // If no delivery option has been selected, the product goes into the cart for online delivery.
    props.addToCart(props.selectedDeliveryOption ?? DELIVERY_OPTIONS.ONLINE, plan !== undefined);
    closeWarrantyModal();
  }

  // Leaving the sheet also takes back the proposed plan, so that it doesn't stay selected without
  // the customer's word. Nothing goes into the cart.
  function dismiss() {
    setSelectedProtectionPlan();
    closeWarrantyModal();
  }

  return (
    <PlanSheet height="80%" isOpen={props.shouldOpenModal} onDismiss={dismiss}>
      <CoveredBy />
      <View style={styles.columns}>
        <View style={styles.coverage}>
          <Covered title="Customer Support" />
          <Covered title="Mechanical Breakdowns" />
          <Covered details={ACCIDENTS} title="Accident Damage" />
        </View>
        <View accessibilityRole="radiogroup" style={styles.tiles}>
          {protectionPlans.map((plan) => (
            <PlanTile
              isChosen={plan.ean === shown?.ean}
              isRecommended={plan === recommended}
              key={plan.ean}
              onPress={() => setSelectedProtectionPlan(plan)}
              plan={plan}
            />
          ))}
        </View>
      </View>
      <View style={styles.buttons}>
        <FilledButton center onPress={() => add(shown)}>
          Add {shown?.planTerm}-Year Protection Plan
        </FilledButton>
        <Button center linkGreen onPress={() => add()} overrideTextStyle={styles.without} textTransform>
          Continue without PAGELYN Protect
        </Button>
      </View>
      <PlanTerms />
    </PlanSheet>
  );
}

/**
 * A line of the coverage list. An entry without details gets a rule below it; the one with details
 * stands last and needs none.
 */
const Covered = ({ title, details }: { title: string; details?: readonly string[] }) => (
  <View style={[styles.covered, !details && styles.ruled]}>
    <Icon size={20} source={icons.checkmarkGreen} />
    <View style={styles.coveredTexts}>
      <Text style={styles.bold}>{title}</Text>
      {details?.map((detail) => (
        <Text key={detail} style={styles.text}>
          • {detail}
        </Text>
      ))}
    </View>
  </View>
);

type PlanTileProps = { plan: ProtectionPlan; isChosen: boolean; isRecommended: boolean; onPress: () => void };

/**
 * The two flags are found differently: the recommended plan comes from the same array and is
 * compared as an object, whereas the selected one comes from the parent and is compared by `ean`.
 */
function PlanTile({ plan, isChosen, isRecommended, onPress }: PlanTileProps) {
  return (
    <Touchable
      accessibilityRole="radio"
      accessibilityState={{ checked: isChosen }}
      onPress={onPress}
      style={[styles.tile, isChosen && styles.chosen]}
    >
      {isRecommended && (
        <View style={styles.band}>
          <Icon color={palette.white} size={12} source={icons.fullStar} />
          <Text style={styles.recommended}>Recommended</Text>
        </View>
      )}
      <View style={styles.offer}>
        <Text style={styles.bold}>{plan.planTerm} Years</Text>
        <View style={styles.divider} />
        <Text style={styles.bold}>${plan.price}</Text>
      </View>
    </Touchable>
  );
}

const { palette, spacing, typography } = theme;

/**
 * Margin and border of a tile add up to 2 in both states, 1 + 1 plain and 0 + 2 chosen, so
 * choosing moves nothing. `overflow: 'hidden'` cuts the coloured band to the tile's rounded
 * corners.
 */
const styles = StyleSheet.create({
  columns: { flexDirection: 'row', gap: spacing(2) },
  coverage: { flex: 55 },
  tiles: { flex: 45, gap: spacing(1.5) },
  covered: { flexDirection: 'row', gap: spacing(1), paddingVertical: spacing(1.5) },
  ruled: { borderBottomWidth: 1, borderColor: palette.grey5 },
  coveredTexts: { flex: 1, gap: spacing(0.5) },
  bold: { ...typography.subTitle2, color: palette.grey1 },
  text: { ...typography.caption, color: palette.grey2 },
  tile: { margin: 1, borderWidth: 1, borderRadius: 4, borderColor: palette.grey4, overflow: 'hidden' },
  // The thicker rim grows outwards.
  chosen: { margin: 0, borderWidth: 2, borderColor: palette.primaryGreen },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(0.5),
    paddingVertical: spacing(0.5),
    backgroundColor: palette.primaryGreen,
  },
  recommended: { ...typography.caption, color: palette.white },
  offer: { alignItems: 'center', gap: spacing(0.75), paddingVertical: spacing(1.5) },
  divider: { width: 24, height: 1, backgroundColor: palette.grey4 },
  buttons: { gap: spacing(2) },
  without: { fontFamily: typography.body1.fontFamily, fontSize: 16, color: palette.linkGreen },
});
