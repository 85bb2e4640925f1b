/*
 * Picks one of three views for a digital product. A product the customer owns leads to the reading
 * app; otherwise iOS gets a notice that nothing is sold here, and other systems get a button to
 * the product's page on the web store. The choice of label and notice hangs on the SKU type alone,
 * except that the parent format tells newspapers from magazines. A type without a label or notice
 * leaves its part empty.
 */
import { StyleSheet, View } from 'react-native';
import type { BookModel } from '#/catalog/bookModel';
import { FORMAT_TYPES, isAudioBook, isEGiftCardType, SKU_TYPES } from '#/catalog/vocabulary';
import { deployment } from '#/core/config/config';
import { getDeploymentCategory } from '#/core/config/versionInfo';
import { safeOpenInBrowser } from '#/core/links/links';
import { WebRoutes } from '#/core/links/webRoutes';
import { phoneSystem } from '#/platform/os';
import { FilledButton } from '#/product/sections/FilledButton';
import { icons } from '#/ui/assets/icons';
import { Button } from '#/ui/buttons/Button';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { useToast } from '#/ui/toasts/ToastHost';
import { showErrorToast } from '#/ui/toasts/toasts';
import { DeliveryRow, deliveryTexts } from './DeliveryRow';
import { OwnedEbook } from './OwnedEbook';
import { useOwnedEbook } from './useOwnedEbook';

type ElectronicOptionProps = {
  skuType: string;
  product?: BookModel;
  /** The small form, for a list. */
  isFromAllFormats?: boolean;
};

/** What stands in for buying a digital product, which the app can't do: a way to read it, or to the web store. */
export function ElectronicOption({ skuType, product, isFromAllFormats }: ElectronicOptionProps) {
  // The hook has to run on every render, so it is called even without a product; the `product &&`
  // below then keeps the owned view from reading a missing EAN.
  const isOwned = useOwnedEbook(product?.ean ?? '');
  if (product && isOwned) return <OwnedEbook ean={product.ean} skuType={skuType} />;
  // This stands after the ownership check so that an owned e-book keeps its reading button on iOS
  // too.
  if (phoneSystem === 'ios') return <NotSoldHere skuType={skuType} />;
  return (
    <View style={styles.column}>
      {isAudioBook(skuType) && (
        <Text style={deliveryTexts.text}>
          Get it <Text style={deliveryTexts.bold}>FREE</Text> with a Q&F Audiobooks Subscription
        </Text>
      )}
      <WebStoreButton isSmall={isFromAllFormats} product={product} skuType={skuType} />
    </View>
  );
}

/**
 * Worked out once when the module loads, so the web store's address stays the same for the whole
 * run of the app.
 */
const SITE = getDeploymentCategory() === 'QA' ? WebRoutes.QA_SITE : WebRoutes.PROD_SITE;

type WebStoreButtonProps = { skuType: string; product?: BookModel; isSmall?: boolean };

function WebStoreButton({ skuType, product, isSmall = false }: WebStoreButtonProps) {
  const toast = useToast();
  // The label doubles as the switch for the whole button: a type that has none renders nothing,
  // not even the hint below.
  const label = webStoreLabel(skuType, product?.parentFormat);
  if (!label) return null;

  // The path is appended to `SITE` as it stands, with no slash put between them.
  const path = product?.bookDetails?.pdpUrl;
  async function openWebStore() {
    // A truthy result from `safeOpenInBrowser` ends the press here; the toast is kept for a path
    // that could not be opened.
    if (!path || (await safeOpenInBrowser(SITE + path))) return;
    showErrorToast('This phone has no browser that could open the web store.', toast);
  }
  // The small form hands `Button` its size and variant, while `FilledButton` gets no look of its
  // own. `as const` keeps the literal types, which a plain object would widen to `string`.
  const look = isSmall ? ({ size: 'small', variant: 'outlined' } as const) : {};
  const ButtonOfSize = isSmall ? Button : FilledButton;
  return (
    <View style={styles.column}>
      <ButtonOfSize {...look} icon onPress={openWebStore}>
        <Icon color={isSmall ? palette.grey1 : palette.white} size={isSmall ? 16 : 20} source={icons.transferToWeb} />
        <Text style={[styles.label, isSmall ? styles.smallLabel : styles.labelOnColor]}>{label}</Text>
      </ButtonOfSize>
      <Text style={deliveryTexts.small}>
        Tap “{label}" above to see purchase options on {deployment.siteName}
      </Text>
    </View>
  );
}

/**
 * Typed as `string[]` so that `includes` accepts any SKU type, not just the listed ones.
 */
const MAGAZINES: string[] = [SKU_TYPES.E_MAGAZINE, SKU_TYPES.DIGITAL_MAGAZINE, SKU_TYPES.DIGITAL_NEWSPAPER];
const BOOKS: string[] = [SKU_TYPES.DIGITAL_AUDIO_BOOK, SKU_TYPES.AUDIO_BOOK, SKU_TYPES.E_BOOK, SKU_TYPES.E_TEXTBOOK];

/** What the button to the web store says; other products have none. */
function webStoreLabel(skuType: string, parentFormat?: string) {
  if (isEGiftCardType(skuType) || skuType === SKU_TYPES.E_GIFT_CARD) return 'Get eGift Card';
  if (MAGAZINES.includes(skuType)) {
    // The parent format counts only inside this group: a digital magazine whose parent format is
    // the newspaper one says "Get Newspaper", and with no parent format it says "Get Magazine".
    return parentFormat === FORMAT_TYPES.NEWSPAPER ? 'Get Newspaper' : 'Get Magazine';
  }
  return BOOKS.includes(skuType) ? 'Get Book' : undefined;
}

const NOT_SUPPORTED = 'Digital purchasing is not supported on this app.';
const READABLE = `${NOT_SUPPORTED} Books purchased from Quillfield or a PAGELYN device are available to read in the Pagelyn app.`;

/**
 * `Partial` makes a lookup possibly undefined, which forces `NotSoldHere` to deal with types that
 * have no entry.
 */
const NOTICES: Partial<Record<string, string>> = {
  [SKU_TYPES.DIGITAL_AUDIO_BOOK]: `${NOT_SUPPORTED} Audiobooks purchased from Quillfield or a PAGELYN device are available for listening in the PAGELYN app.`,
  [SKU_TYPES.E_MAGAZINE]: READABLE,
  [SKU_TYPES.E_BOOK]: READABLE,
  [SKU_TYPES.E_TEXTBOOK]: READABLE,
  [SKU_TYPES.E_GIFT_CARDS]: `${NOT_SUPPORTED} eGift cards are available to purchase on ${deployment.siteName}.`,
};

function NotSoldHere({ skuType }: { skuType: string }) {
  const notice = NOTICES[skuType];
  if (!notice) return null;
  return (
    <DeliveryRow isPossible={false}>
      <Text style={deliveryTexts.text}>{notice}</Text>
    </DeliveryRow>
  );
}

/**
 * The components above use these names only when they render, by which time the whole module has
 * run; `styles` uses them at load and so must stay below.
 */
const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  column: { gap: spacing(1) },
  label: { ...typography.button.regular, color: palette.grey1, marginLeft: spacing(1), textTransform: 'uppercase' },
  smallLabel: { ...typography.button.small, marginLeft: spacing(0.5) },
  labelOnColor: { color: palette.white },
});
