/*
 * Draws a heading and a sideways row of tiles, one for each collection, with the covers of its
 * products in a line at the foot of the tile. The distance between covers follows from their
 * number and from whether a screen reader is on, and the tile's width follows from that distance.
 * The image addresses belong to the whole card, so a tile gets the full list and picks a cover's
 * address by the EAN in it. A press is reported to analytics first and then opens the collection
 * or the product.
 */
import { StyleSheet, View } from 'react-native';
import { LL_ATT_COLLECTION_TITLE, LL_ATT_POSITION, LL_HOME_COLLECTIONS } from '#/core/analytics/events';
import { report } from '#/core/analytics/report';
import { Params, Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { useIsScreenReaderOn } from '#/platform/screenReader';
import { BookImage } from '#/ui/book/BookImage';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import { testIdOf } from '#/ui/text/testId';
import { theme } from '#/ui/theme/theme';
import { BackgroundLineBottom } from './BackgroundLineBottom';
import { CardHeader } from './CardHeader';
import { CardPress } from './CardPress';
import { openBrowsePage } from './openBrowsePage';
import type { CardProps, CardRecord } from './records';
import { SidewaysRow } from './SidewaysRow';

const { boxShadow, palette, spacing, typography } = theme;

const TILE_WIDTH = 176;
const COVER_WIDTH = 54;
const OVERLAP = 8;
/**
 * What the tile's padding of spacing(2) on both sides leaves for the covers, so it has to change
 * together with the padding in styles.tile.
 */
const ROOM_FOR_COVERS = TILE_WIDTH - 2 * spacing(2);

/** Collections, each with its covers. */
export const HomeCardEleven = ({ content }: CardProps<'TypeEleven'>) => (
  <BackgroundLineBottom style={styles.card}>
    <CardHeader lines={3} testID={`homecardEleven_headerText_${testIdOf(content.title)}`} title={content.title} />
    <SidewaysRow gap={16} style={styles.tiles}>
      {content.contents.map((collection, position) => (
        <Collection {...collection} imageUrls={content.imageUrls} key={collection.name} position={position} />
      ))}
    </SidewaysRow>
  </BackgroundLineBottom>
);

type CollectionProps = CardRecord<'TypeEleven'>['contents'][number] & {
  imageUrls: CardRecord<'TypeEleven'>['imageUrls'];
  /** Counts from 0. */
  position: number;
};

/**
 * Empty EANs are dropped before anything is counted, so the step, the width and the reported
 * places rest on the covers that are drawn.
 */
function Collection({ name, url, items, imageUrls, position }: CollectionProps) {
  // The lines that the numbers stand on may end in a carriage return, and there may be empty ones.
  const eans = items.map(({ ean }) => ean.trim()).filter(Boolean);
  // An iPhone's screen reader presses the middle of a cover, where the next one may lie.
  const isSpread = useIsScreenReaderOn();
  // Many covers stand closer together.
  const overlappingStep = Math.min(
    COVER_WIDTH - OVERLAP,
    (ROOM_FOR_COVERS - COVER_WIDTH) / Math.max(1, eans.length - 1),
  );
  // If the room were 144, three covers would stand min(46, 90 / 2) = 45 apart and just fill it.
  // With a screen reader on they stand 54 apart and don't overlap.
  const step = isSpread ? COVER_WIDTH : overlappingStep;
  // The tile grows only by what the covers need beyond the room: in the same example 54 + 2 * 54 =
  // 162 is 18 too much, and the tile becomes 194 wide. With no covers the sum is negative and
  // Math.max keeps the tile at 176.
  const width = TILE_WIDTH + Math.max(0, COVER_WIDTH + step * (eans.length - 1) - ROOM_FOR_COVERS);

  // The position is the tile's place in the row for a collection, but the cover's place within the
  // tile for a product; the title is the collection's in both cases.
  const tell = (pressed: number) =>
    report(LL_HOME_COLLECTIONS, { [LL_ATT_COLLECTION_TITLE]: name, [LL_ATT_POSITION]: pressed + 1 });

  function openCollection() {
    tell(position);
    openBrowsePage(url);
  }
  function openProduct(ean: string, place: number) {
    tell(place);
    navigate(Routes.PDP__MAIN, { [Params.EAN]: ean });
  }

  // A cover after the first is pulled left by step - COVER_WIDTH: a step of 46 gives a margin of
  // -8, a spread row gives 0.
  return (
    <CardPress onPress={openCollection} style={[styles.tile, { width }]}>
      <Touchable onPress={openCollection}>
        <Text numberOfLines={2} style={styles.name} testID={`homecardEleven_contentTitle_${testIdOf(name)}`}>
          {name}
        </Text>
      </Touchable>
      <View style={styles.covers}>
        {eans.map((ean, place) => (
          <Touchable
            accessibilityLabel={`Book ${place + 1} of ${name}`}
            // biome-ignore lint/suspicious/noArrayIndexKey: a product may stand there twice
            key={`${ean} ${place}`}
            onPress={() => openProduct(ean, place)}
            style={[place > 0 && { marginLeft: step - COVER_WIDTH }, place % 2 === 1 && styles.lower]}
            testID={`homecardEleven_BookImageButton_${ean}`}
          >
            <BookImage
              addBookShadow
              bookOrEan={ean}
              imageStyle={styles.cover}
              imageUrl={imageUrls.find((address) => address?.includes(ean))}
              size="small"
            />
          </Touchable>
        ))}
      </View>
    </CardPress>
  );
}

const styles = StyleSheet.create({
  card: { marginVertical: spacing(3) },
  // Leaves the tiles' shadows their room.
  tiles: { paddingTop: 4, paddingBottom: spacing(1) },
  tile: {
    ...boxShadow.container,
    justifyContent: 'space-between',
    gap: spacing(2),
    padding: spacing(2),
    borderRadius: 8,
    backgroundColor: palette.white,
  },
  name: { ...typography.subTitle1, lineHeight: 21, color: palette.grey1 },
  covers: { flexDirection: 'row', justifyContent: 'flex-end' },
  cover: { borderTopLeftRadius: 4, borderTopRightRadius: 4 },
  lower: { top: 3 },
});
