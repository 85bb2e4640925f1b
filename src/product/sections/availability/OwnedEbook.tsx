/*
 * Offers to open an owned e-book or audiobook in the reading app. Each press waits for
 * `openInReadingApp`, and a falsy answer opens the `ReadingAppMissing` notice, which dismissing
 * closes again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isAudioBook, SKU_TYPES } from '#/catalog/vocabulary';
import { ReadingAppMissing } from '#/library/digital/ReadingAppMissing';
import { openInReadingApp } from '#/library/digital/readingApp';
import { FilledButton } from '#/product/sections/FilledButton';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { deliveryTexts } from './DeliveryRow';

const EBOOKS: string[] = [SKU_TYPES.E_BOOK, SKU_TYPES.E_TEXTBOOK];

/** Leads to what the customer has bought already, in the e-reading app. */
export function OwnedEbook({ ean, skuType }: { ean: string; skuType: string }) {
  // Every finished press sets this anew, so a later press that succeeds also clears it.
  const [isAppMissing, setIsAppMissing] = useState(false);
  // The check comes after `useState` because hooks must run in the same order on every render.
  // Types that are neither audiobook nor listed e-book show nothing.
  if (!isAudioBook(skuType) && !EBOOKS.includes(skuType)) return null;

  return (
    <View style={styles.column}>
      <Text style={deliveryTexts.text}>
        {isAudioBook(skuType)
          ? "Great news! You've already purchsed this audiobook."
          : "Great news! You've already purchased this ebook."}
      </Text>
      <FilledButton onPress={async () => setIsAppMissing(!(await openInReadingApp(ean)))}>
        {isAudioBook(skuType) ? 'Listen Now' : 'Read Now'}
      </FilledButton>
      <ReadingAppMissing isOpen={isAppMissing} onDismiss={() => setIsAppMissing(false)} />
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: theme.spacing(1.5) } });
