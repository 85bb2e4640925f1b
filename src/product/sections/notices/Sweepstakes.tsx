/*
 * Presents a sweepstakes entry as a section: heading, picture, title, text, end date and a button
 * for the details. The entry's fields decide which parts appear, and markup in the title and the
 * text is turned into plain text first. The button sets the one piece of state, which opens the
 * details in a modal, and dismissing the modal clears it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useVersionInfo } from '#/core/config/versionInfo';
import { userAgent } from '#/core/http/clients';
import { htmlToText } from '#/core/validation/htmlToText';
import { contentHostOf, type SweepstakesEntry } from '#/product/api/sweepstakes';
import { SectionHeading } from '#/product/sections/SectionHeading';
import { FastImage } from '#/ui/book/FastImage';
import { Button } from '#/ui/buttons/Button';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { WebContentModal } from './WebContentModal';

type SweepstakesProps = { response: SweepstakesEntry };

/** A sweepstakes around the product. */
export function Sweepstakes({ response: entry }: SweepstakesProps) {
  const [isOpen, setIsOpen] = useState(false);
  // Both hooks stand above the early return so that their order stays the same whether or not the
  // entry has a heading. The host is needed only for the default picture.
  const contentHost = contentHostOf(useVersionInfo());
  const { headerMain, title, copy, endDate, detailsCta, detailsUrl } = entry;
  // The heading decides over the whole section: without it the other fields aren't shown, even
  // when they are filled.
  if (!headerMain) return null;
  return (
    <View style={styles.section} testID="pdpScreen_sweepstakesSection">
      <SectionHeading>{headerMain}</SectionHeading>
      <FastImage
        contentFit="cover"
        source={{ uri: entry.fileReference || `${contentHost}${entry.defaultImagePath}`, headers: userAgent() }}
        style={styles.picture}
      />
      {title && <Text style={styles.title}>{htmlToText(title)}</Text>}
      {copy && (
        <Text numberOfLines={6} style={styles.text}>
          {htmlToText(copy)}
        </Text>
      )}
      {endDate && <Text style={styles.end}>Ends on {endDate}</Text>}
      {detailsCta && (
        <Button linkGreen onPress={() => setIsOpen(true)} size="small">
          {detailsCta}
        </Button>
      )}
      {detailsUrl && (
        <WebContentModal header="Details" isOpen={isOpen} onDismiss={() => setIsOpen(false)} url={detailsUrl} />
      )}
    </View>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  section: { gap: spacing(1.5) },
  picture: { width: '100%', aspectRatio: 16 / 9, borderRadius: 4 },
  title: { ...typography.subTitle1, color: palette.grey1 },
  text: { ...typography.body2, lineHeight: 21, color: palette.grey1 },
  end: { ...typography.caption, color: palette.grey3 },
});
