/*
 * Shows the editions of one format under a heading that folds and unfolds them. The heading gives
 * the format and the full count, even when fewer rows show. A long list is cut short and ends in a
 * link to the screen that shows all of it. On iOS, digital formats also get a note on why the rows
 * offer no way to buy.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BookModel } from '#/catalog/bookModel';
import { deployment } from '#/core/config/config';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { phoneSystem } from '#/platform/os';
import type { FormatEdition } from '#/product/records';
import { formatNameOf, isDigitalFormat } from '#/product/rules/editions';
import { GreenLink } from '#/product/sections/GreenLink';
import { icons } from '#/ui/assets/icons';
import { Touchable } from '#/ui/buttons/Touchable';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { Editions } from './Editions';

/** More editions than this have a screen of their own. */
const SHOWN = 5;

type AllFormatsListProps = { editions: readonly FormatEdition[]; product?: BookModel };

/** The editions of one format, to be unfolded. */
export function AllFormatsList({ editions, product }: AllFormatsListProps) {
  // Starts folded, so the rows and their covers aren't mounted until asked for. Folding again
  // unmounts them, and with them the state of their cart buttons.
  const [isOpen, setIsOpen] = useState(false);
  const format = formatNameOf(editions);
  // Of 8 editions 5 show, and the link hands over all 8; with exactly 5 there is no link. Editions
  // judges the last row by the full count, so in a shortened list the fifth row keeps its rule,
  // which sets it off from the link.
  return (
    <View style={styles.group}>
      <Touchable accessibilityState={{ expanded: isOpen }} onPress={() => setIsOpen(!isOpen)} style={styles.header}>
        <Text style={styles.name}>
          {format} <Text style={styles.count}>({editions.length})</Text>
        </Text>
        <Icon source={isOpen ? icons.chevronUp : icons.chevronDown} />
      </Touchable>
      {isOpen && (
        <>
          {phoneSystem === 'ios' && isDigitalFormat(format) && <Text style={styles.note}>{noteOn(format)}</Text>}
          <Editions editions={editions} limit={SHOWN} product={product} />
          {editions.length > SHOWN && (
            <View style={styles.more}>
              <GreenLink
                onPress={() => navigate(Routes.PDP__ALL_FORMATS_INDIVIDUAL, { data: editions })}
                title={`See All ${format} Editions`}
              />
            </View>
          )}
        </>
      )}
    </View>
  );
}

const NOT_SUPPORTED = 'Digital purchasing is not supported on this app.';

/**
 * Expects a digital format, as the caller checks first. Gift cards are dealt with before the rest
 * because they are bought on the site and not read in an app.
 */
function noteOn(format: string) {
  if (format === 'eGift Card') {
    return `${NOT_SUPPORTED} eGift cards are available to purchase on ${deployment.siteName}.`;
  }
  // Every digital format other than "Audiobook" is spoken of as books, so "eBook" gives "Books
  // purchased from".
  const kind = format === 'Audiobook' ? 'Audiobooks' : 'Books';
  return `${NOT_SUPPORTED} ${kind} purchased from Quillfield or a PAGELYN device are available to read in the Pagelyn app.`;
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  group: { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: palette.grey5 },
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing(2), paddingVertical: spacing(2) },
  name: { ...typography.subTitle1, flex: 1, color: palette.grey1 },
  count: { ...typography.body1, color: palette.grey3 },
  more: { paddingVertical: spacing(1) },
  note: { ...typography.body2, fontStyle: 'italic', lineHeight: 20, color: palette.grey2, marginBottom: spacing(1) },
});
