/*
 * Draws the protection plan that belongs to a product in the cart: its title, price and notes
 * above, and a band for switching plans below. Removal and switching share one busy state, so the
 * card knows which of them is running. The information window is opened and closed by state that
 * is kept here, apart from that work. The plan on offer is worked out anew on each render from the
 * item and the product it protects.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ProtectionPlanMoreInfo } from '#/product/sections/protectionPlans/ProtectionPlanMoreInfo';
import { icons } from '#/ui/assets/icons';
import { Button } from '#/ui/buttons/Button';
import { Touchable } from '#/ui/buttons/Touchable';
import { useBusy } from '#/ui/buttons/useBusy';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { useToast } from '#/ui/toasts/ToastHost';
import { DiscountNote } from './DiscountNote';
import { LinePrice } from './LinePrice';
import type { LinePart } from './lineWork';
import type { LineProps } from './ProductLine';
import { planToSwitchTo, switchPlan } from './protectionPlans';
import { RemoveButton } from './RemoveButton';
import { titleOf } from './title';
import { useRemoval } from './useRemoval';

/** The protection plan of the product above. */
export function ProtectionPlanLine(line: LineProps) {
  // The product can be absent, so whatever uses it has to cope with undefined; the label of the
  // switch button falls back to the plan's own title.
  const { item, protectedProduct: product } = line;
  // busyWith is 'plan' during a switch, which is how the button tells its own work from a removal.
  const work = useBusy<LinePart>();
  const remove = useRemoval(line, work);
  const toast = useToast();
  // Both the info button and the window's own closing go through this flag, so the window opens
  // again after it has been closed.
  const [isInfoOpen, setIsInfoOpen] = useState(false);
  // May be empty, in which case the band just reads "Switch Plan". With a planTerm of 3 and a
  // price of 59.99 it reads "Switch to 3-Year Plan - $59.99"; the price is put in as it comes,
  // without currencyFormatted.
  const otherPlan = planToSwitchTo(item, product);

  // The switch button is disabled while other work runs, but during its own switch it shows the
  // spinner instead. It hands item and product to switchPlan, not otherPlan, so the text in the
  // band doesn't decide what is switched. Its label adds a title because a cart can hold several
  // plans, whose buttons would otherwise sound the same to a screen reader.
  return (
    <View style={styles.card}>
      <ProtectionPlanMoreInfo closeWarrantyModal={() => setIsInfoOpen(false)} shouldOpenModal={isInfoOpen} />
      <View style={styles.plan}>
        <Icon source={icons.protectionShield} />
        <View style={styles.texts}>
          <Text style={styles.title}>{titleOf(item)}</Text>
          {item.displayAuthor ? <Text style={styles.text}>{item.displayAuthor}</Text> : null}
          <View style={styles.price}>
            <LinePrice item={item} />
            <Text style={styles.text}>Protection Plan</Text>
          </View>
          {item.deliveryMessage ? <Text style={styles.text}>{item.deliveryMessage}</Text> : null}
          <Text style={styles.text}>No gift wrap or gift message available for Protection Plan</Text>
          <DiscountNote item={item} />
          <View style={styles.remove}>
            <RemoveButton name={titleOf(item)} onPress={() => remove()} work={work} />
          </View>
        </View>
      </View>
      <View style={styles.band}>
        <Text style={styles.offer}>
          {otherPlan ? `Switch to ${otherPlan.planTerm}-Year Plan - $${otherPlan.price}` : 'Switch Plan'}
        </Text>
        <Touchable
          accessibilityLabel="What's covered"
          hitSlop={8}
          onPress={() => setIsInfoOpen(true)}
          style={styles.info}
        >
          <Icon size={20} source={icons.actionInfo} />
        </Touchable>
        <Button
          accessibilityLabel={`Switch Plan, ${titleOf(product ?? item)}`}
          disabled={work.isBusy && work.busyWith !== 'plan'}
          linkGreen
          onPress={() => work.run(() => switchPlan(item, product, toast), 'plan')}
          showSpinner={work.busyWith === 'plan'}
          size="small"
        >
          Switch Plan
        </Button>
      </View>
    </View>
  );
}

const { palette, spacing, typography } = theme;

/**
 * Hiding the overflow cuts the grey band to the card's rounded corners. The offer text takes the
 * free width of the band, which pushes the info and switch buttons to the right.
 */
const styles = StyleSheet.create({
  card: {
    marginBottom: spacing(2.5),
    borderWidth: 1,
    borderRadius: 8,
    borderColor: palette.disabledGrey,
    overflow: 'hidden',
  },
  plan: { flexDirection: 'row', gap: spacing(1.5), padding: spacing(2) },
  texts: { flex: 1, gap: spacing(0.5) },
  title: { ...typography.subTitle1, lineHeight: 22, color: palette.grey1 },
  text: { ...typography.body2, lineHeight: 20, color: palette.grey3 },
  price: { flexDirection: 'row', alignItems: 'baseline', gap: spacing(1) },
  remove: { alignItems: 'flex-end' },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1),
    paddingVertical: spacing(1),
    paddingHorizontal: spacing(2),
    backgroundColor: palette.lightGrey,
  },
  info: { marginRight: spacing(2) },
  offer: { ...typography.caption, fontFamily: typography.subTitle2.fontFamily, flex: 1, color: palette.grey1 },
});
