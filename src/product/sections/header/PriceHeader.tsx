/*
 * Shows the price of a product in one of three forms: a subscription's price with its terms, the
 * amount typed for a gift card, or a normal price with the old price and the saving beside it.
 * `PriceHeader` only picks the form and passes its props on. The normal and the subscription form
 * share the rule that a sale price of 0 gives way to the list price, and both can end with a line
 * of membership markup.
 */
import { StyleSheet, View } from 'react-native';
import { currencyFormatted } from '#/core/text/currency';
import { useSeesMemberOffers } from '#/membership/membershipType';
import type { FormatEdition } from '#/product/records';
import { icons } from '#/ui/assets/icons';
import { Icon } from '#/ui/Icon';
import { MarkupText } from '#/ui/text/MarkupText';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

export type PriceHeaderProps = {
  /** In dollars, as are the next; 0 when there is none. */
  salePrice: number;
  listPrice: number;
  /** What the customer types into the form of a gift card. */
  inputPrice?: number;
  /** The product is a gift card to be sent by mail. */
  isUsingInputPrice: boolean;
  savedPercentage: number | string;
  isPagelynMagzineOrNewsPaper: boolean;
  /** The edition of a magazine. */
  selectedFormat?: FormatEdition;
  /** Markup. */
  membershipPromoMessage: string;
};

/** What the product costs. */
export function PriceHeader(props: PriceHeaderProps) {
  // Asked first, so a product with both flags set is shown as a subscription and its typed amount
  // is ignored.
  if (props.isPagelynMagzineOrNewsPaper) return <SubscriptionPrice {...props} />;
  if (props.isUsingInputPrice) {
    // `||` rather than `??`, because a form without a readable number gives NaN: both that and
    // undefined become $0.00.
    return (
      <Text style={styles.price} testID="pdpScreen_SalePriceText">
        ${currencyFormatted(props.inputPrice || 0)}
      </Text>
    );
  }
  return <NormalPrice {...props} />;
}

/**
 * A component of its own, so that its hook runs only for this form and `PriceHeader` can return
 * early without calling hooks in a changing order.
 */
function NormalPrice({ salePrice, listPrice, savedPercentage, membershipPromoMessage }: PriceHeaderProps) {
  const isTold = useSeesMemberOffers();
  const price = salePrice || listPrice;
  // Both prices must be known and differ. 12.99 against 17.99 shows the old price; 0 against 17.99
  // shows 17.99 alone. A sale price above the list price counts as changed too.
  const isChanged = salePrice !== 0 && listPrice !== 0 && salePrice !== listPrice;
  // An empty string and the number 0 both leave the saving out, here and in the visible text. With
  // 28 the hint ends in ", save 28 %".
  const savingHint = savedPercentage ? `, save ${savedPercentage} %` : '';
  return (
    <View>
      <View style={styles.line}>
        <Text
          accessibilityHint={`${price.toFixed(2)} dollars, current price`}
          style={styles.price}
          testID="priceHeader_salePriceText"
        >
          ${currencyFormatted(price)}
        </Text>
        {isChanged && (
          <Text
            accessibilityHint={`${listPrice.toFixed(2)} dollars, old price${savingHint}`}
            style={styles.beside}
            testID="priceHeader_originalPriceText"
          >
            <Text style={styles.struck} testID="priceHeader_listPriceText">
              ${currencyFormatted(listPrice)}
            </Text>
            {savedPercentage ? (
              <>
                {' | '}
                <Text style={styles.saving} testID="priceHeader_savePercentageText">
                  Save {savedPercentage}%
                </Text>
              </>
            ) : null}
          </Text>
        )}
      </View>
      {isTold && <MembershipPromo markup={membershipPromoMessage} />}
    </View>
  );
}

/**
 * The terms run on in the same text as the price and are left out when no edition is selected.
 */
function SubscriptionPrice({ salePrice, listPrice, selectedFormat, membershipPromoMessage }: PriceHeaderProps) {
  return (
    <View>
      <Text style={styles.beside}>
        <Text style={styles.price}>${currencyFormatted(salePrice || listPrice)}</Text>
        {selectedFormat && termsOf(selectedFormat)}
      </Text>
      <MembershipPromo markup={membershipPromoMessage} />
    </View>
  );
}

/**
 * Whatever is not exactly 'Monthly', a missing type included, reads "Per Year". The price per
 * issue is printed as it comes, without `currencyFormatted`, and only undefined drops it: 2.99
 * gives " Per Month | $2.99 per issue".
 */
function termsOf({ subscriptionType, pricePerIssue }: FormatEdition) {
  const period = subscriptionType === 'Monthly' ? 'Month' : 'Year';
  return ` Per ${period}${pricePerIssue === undefined ? '' : ` | $${pricePerIssue} per issue`}`;
}

/**
 * Empty markup renders nothing, so the badge doesn't stand there without a text.
 */
function MembershipPromo({ markup }: { markup: string }) {
  if (!markup) return null;
  return (
    <View style={styles.promo} testID="priceHeader_membershipPromoSection">
      <View style={styles.badge} testID="priceHeader_membershipPromoIcon">
        <Icon size={14} source={icons.ampersandIcon} />
      </View>
      <View style={styles.promoText}>
        <MarkupText markup={markup} />
      </View>
    </View>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: spacing(1.5) },
  price: { ...typography.heading2, color: palette.grey1 },
  beside: { ...typography.body1, color: palette.grey3 },
  struck: { textDecorationLine: 'line-through' },
  saving: { color: '#d8685d' },
  promo: { flexDirection: 'row', width: '95%', marginTop: spacing(1), gap: spacing(1) },
  badge: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 2,
    borderColor: palette.grey5,
  },
  promoText: { flex: 1 },
});
