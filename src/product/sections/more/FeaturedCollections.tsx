/*
 * Lists collections under a heading, one row each, and hands the address of a pressed row to
 * `navigateToUrl`. The order is that of the incoming list.
 */
import { StyleSheet, View } from 'react-native';
import { navigateToUrl } from '#/navigation/navigateToUrl';
import { ArrowRow, ROW_PADDING } from '#/product/sections/ArrowRow';
import { SectionHeading } from '#/product/sections/SectionHeading';
import { testIdOf } from '#/ui/text/testId';

/**
 * Both fields are optional, but a row needs both: an entry without a name or without an address is
 * passed over. The address is also the row's key, so it should be unique within the list.
 */
type FeaturedCollectionsProps = { collections: readonly { name?: string; url?: string }[] };

/** The collections of the shop that hold the product. */
export const FeaturedCollections = ({ collections }: FeaturedCollectionsProps) => (
  <View style={styles.section} testID="pdpScreen_featuredCollectionsSection">
    <SectionHeading testID="pdpScreen_featuredCollectionsSection_header">Featured Collections</SectionHeading>
    {collections.map(
      ({ name, url }) =>
        name &&
        url && (
          <ArrowRow
            key={url}
            onPress={() => navigateToUrl(url)}
            testID={`pdpScreen_featuredCollectionsSection_item_${testIdOf(name)}`}
            title={name}
          />
        ),
    )}
  </View>
);

// The next section keeps its distance to the last row's text.
const styles = StyleSheet.create({ section: { marginBottom: -ROW_PADDING } });
