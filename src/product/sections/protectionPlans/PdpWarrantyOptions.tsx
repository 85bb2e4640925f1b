/*
 * Shows the plans as radio tiles, two to a row, with a link to a sheet that explains the coverage.
 * The choice belongs to the parent: a press on a tile reports its plan, and the button below the
 * tiles takes the choice back. Only the open state of the sheet is kept here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ProtectionPlan } from '#/product/records';
import { icons } from '#/ui/assets/icons';
import { Button } from '#/ui/buttons/Button';
import { Touchable } from '#/ui/buttons/Touchable';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { ProtectionPlanMoreInfo } from './ProtectionPlanMoreInfo';

type PdpWarrantyOptionsProps = {
  /**
   * Without a list the title and the texts still show, with no tiles under them.
   */
  protectionPlans?: readonly ProtectionPlan[];
  selectedProtectionPlan?: ProtectionPlan;
  /** Called without a plan to take the choice back. */
  setSelectedProtectionPlan: (plan?: ProtectionPlan) => void;
  /** A press on a plan adds it at once, so none is shown as chosen. */
  isCartPage?: boolean;
};

/** The protection plans that can be bought with a device. */
export function PdpWarrantyOptions(props: PdpWarrantyOptionsProps) {
  const { protectionPlans = [], selectedProtectionPlan, setSelectedProtectionPlan, isCartPage = false } = props;
  // The link sets it and the sheet's dismissal clears it. The sheet stays mounted in between and
  // is merely told whether to be open.
  const [isInfoOpen, setIsInfoOpen] = useState(false);
  // Both the marked tile and the "Clear Selection" button go by this value, not by the prop. On
  // the cart page it is undefined, so neither shows, even if the parent does pass a selected plan.
  const chosen = isCartPage ? undefined : selectedProtectionPlan;
  return (
    <View style={styles.block}>
      <ProtectionPlanMoreInfo closeWarrantyModal={() => setIsInfoOpen(false)} shouldOpenModal={isInfoOpen} />
      <View style={styles.titleRow}>
        <Icon source={icons.protectionShield} />
        <Text headingLevel={2} style={styles.title}>
          Choose your PAGELYN Protect™ Plan
        </Text>
      </View>
      <Text style={styles.text}>
        Accidents happen! Increase your coverage for peace of mind.{' '}
        <Text accessibilityRole="link" onPress={() => setIsInfoOpen(true)} style={styles.link}>
          What's Covered
        </Text>
      </Text>
      <View accessibilityRole="radiogroup" style={styles.tiles}>
        {protectionPlans.map((plan) => (
          <View key={plan.ean} style={styles.half}>
            <PlanTile isChosen={plan.ean === chosen?.ean} onPress={() => setSelectedProtectionPlan(plan)} plan={plan} />
          </View>
        ))}
      </View>
      {chosen && (
        <Button linkGreen onPress={() => setSelectedProtectionPlan()} size="small">
          Clear Selection
        </Button>
      )}
    </View>
  );
}

/**
 * Draws a plan's term and price. The checkmark is positioned absolutely, so it doesn't push the
 * texts aside when it appears.
 */
function PlanTile({ plan, isChosen, onPress }: { plan: ProtectionPlan; isChosen: boolean; onPress: () => void }) {
  return (
    <Touchable
      accessibilityRole="radio"
      accessibilityState={{ checked: isChosen }}
      onPress={onPress}
      style={[styles.tile, isChosen && styles.chosen]}
    >
      <Text style={styles.term}>{plan.planTerm}-Year Plan</Text>
      <Text style={styles.text}>${plan.price}</Text>
      {isChosen && <Icon size={20} source={icons.checkmarkGreen} style={styles.checkmark} />}
    </Touchable>
  );
}

const { palette, spacing, typography } = theme;

/**
 * Two tiles of 50% fill a row exactly; a `gap` would make them too wide and wrap the second. So
 * each half has a padding of spacing(0.5), which makes spacing(1) between neighbours, and the
 * negative margin cancels it at the outer edges. A chosen tile keeps its height because 2 + (p -
 * 1) equals 1 + p.
 */
const styles = StyleSheet.create({
  block: { gap: spacing(1) },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  title: { ...typography.subTitle1, flex: 1, color: palette.grey1 },
  text: { ...typography.body2, lineHeight: 20, color: palette.grey2 },
  link: { color: palette.linkGreen },
  // The halves meet: what stands between the tiles is theirs.
  tiles: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -spacing(0.5) },
  half: { width: '50%', padding: spacing(0.5) },
  tile: {
    alignItems: 'center',
    paddingVertical: spacing(1.5),
    borderWidth: 1,
    borderRadius: 4,
    borderColor: palette.grey5,
  },
  // The thicker rim takes nothing of the room inside.
  chosen: { borderWidth: 2, paddingVertical: spacing(1.5) - 1, borderColor: palette.primaryGreen },
  checkmark: { position: 'absolute', top: 4, right: 4 },
  term: { ...typography.subTitle2, color: palette.grey1 },
});
