import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LONG_PATIENCE_MS } from '#/ui/screens/useInTime';
import { theme } from '#/ui/theme/theme';
import type { Part } from './loadedProduct';
import { ContentTabs, DeviceTab, OtherProducts, ProductDetailsTab, RelatedSubjectsRow } from './MoreRows';
import { useProductPage } from './PdpContext';
import { LowerRowPlaceholder } from './placeholders';
import {
  CollectionsRow,
  CopyFactsRow,
  EditorialReviewsRow,
  NoticeRows,
  OverviewRow,
  ReviewsRow,
  SeriesRow,
  SweepstakesRow,
} from './StoryRows';

/** The rows in their order, each with the part that decides whether and how high it is. */
const rows: { Row: ComponentType; part?: Part }[] = [
  { Row: CopyFactsRow, part: 'texts' },
  { Row: NoticeRows },
  { Row: OverviewRow },
  { Row: SweepstakesRow, part: 'sweepstakes' },
  { Row: EditorialReviewsRow },
  { Row: SeriesRow, part: 'series' },
  { Row: CollectionsRow },
  { Row: ReviewsRow, part: 'reviews' },
  { Row: ProductDetailsTab },
  { Row: RelatedSubjectsRow, part: 'details' },
  { Row: DeviceTab },
  { Row: ContentTabs },
];

/** Everything below the wish-list button. A row comes when those above it are complete, and then keeps its place. */
export function LowerRows() {
  const settled = useProductPage((page) => page.settled);
  const hasProduct = useProductPage(({ product }) => product !== undefined);
  const [isPatient, setIsPatient] = useState(true);
  const awaited = isPatient ? rows.findIndex(({ part }) => part && !settled.includes(part)) : -1;
  const awaitedPart = rows[awaited]?.part;

  useEffect(() => {
    if (!hasProduct) return;
    const clock = setTimeout(() => setIsPatient(false), LONG_PATIENCE_MS);
    return () => clearTimeout(clock);
  }, [hasProduct]);

  // What they ask for shall hold up nothing above them. Another format is no reason to ask again.
  const [areOthersDue, setAreOthersDue] = useState(false);
  if (!awaitedPart && !areOthersDue) setAreOthersDue(true);

  return (
    <>
      {rows.slice(0, awaitedPart ? awaited : undefined).map(({ Row }, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the rows never change places
        <Row key={position} />
      ))}
      {awaitedPart && <LowerRowPlaceholder />}
      {areOthersDue && (
        <View style={[styles.others, awaitedPart && styles.hidden]}>
          <OtherProducts />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({ others: { gap: theme.spacing(3) }, hidden: { display: 'none' } });
