/*
 * Lists the departments of the shop, below a group of highlights if there is one. Both come from
 * the browse context, which this screen asks to load them, and the favorite store is requested
 * along the way. Outlines fill the screen until the highlights are settled; then the departments
 * show, or a loading indicator or a retry in their place.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { crashReporter } from '#/platform/crashReporter';
import { useBrowseContext } from '#/search/BrowseContext';
import type { TopNavItem } from '#/search/replies/topNavigation';
import { useStoresContext } from '#/stores/StoresContext';
import { LoadFailure } from '#/ui/screens/LoadFailure';
import { LoadingIndicator } from '#/ui/screens/LoadingIndicator';
import { Placeholder, PlaceholderBlock } from '#/ui/screens/Placeholder';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { useInTime } from '#/ui/screens/useInTime';
import { useUpToDate } from '#/ui/screens/useUpToDate';
import { Text } from '#/ui/text/Text';
import { testIdOf } from '#/ui/text/testId';
import { theme } from '#/ui/theme/theme';
import { CategoryRow } from './CategoryRow';

/** The departments of the shop. */
export function Categories() {
  const { topNavDetails: departments, highlights: loaded, getBrowseTopNavDetails, getHighlights } = useBrowseContext();
  // Three outcomes matter below: undefined keeps the outlines up, another falsy value leaves out
  // the highlights group, and data shows it.
  const highlights = useInTime(loaded?.data);
  // Starts as true only if the context has no departments yet; otherwise they show without an
  // indicator.
  const [isLoading, setIsLoading] = useState(departments.length === 0);

  // The indicator goes off whether the call succeeds or fails. If the departments are still empty
  // then, the failure notice appears, and its retry runs this again.
  const load = () => {
    setIsLoading(true);
    return getBrowseTopNavDetails().finally(() => setIsLoading(false));
  };
  useEffect(() => crashReporter.event('Categories_VIEWED'), []);
  // The store and the highlights are asked for on each run, the departments only while there are
  // none.
  useUpToDate(() => {
    useStoresContext.getState().getFavoriteStore();
    // As a rule, the home screen has loaded them.
    if (departments.length === 0) load();
    getHighlights();
  });

  if (highlights === undefined) {
    return (
      <ScreenContainer>
        <Outlines />
      </ScreenContainer>
    );
  }

  return (
    <ScreenContainer>
      <ScrollContainer>
        {highlights && <CategoryGroup categories={highlights.categories} title={highlights.title} />}
        <CategoryGroup categories={departments} title="Categories" />
        <LoadingIndicator isLoading={isLoading} />
        {!isLoading && departments.length === 0 && (
          <LoadFailure isSection onRetry={load} title="The categories couldn't be loaded." />
        )}
      </ScrollContainer>
    </ScreenContainer>
  );
}

/**
 * Names serve as React keys, so two categories of one group must not share a name. The first row
 * is marked because it goes without a dividing line.
 */
const CategoryGroup = ({ title, categories }: { title: string; categories: readonly TopNavItem[] }) => (
  <View style={styles.group}>
    <Text headingLevel={2} style={styles.title} testID={`browsePage_categorySectionHeader_${testIdOf(title)}`}>
      {title}
    </Text>
    {categories.map((category, position) => (
      <CategoryRow category={category} isFirst={position === 0} key={category.name} />
    ))}
  </View>
);

/**
 * The widths double as keys and so must differ from one another.
 */
const Outlines = () => (
  <Placeholder style={styles.outlines}>
    <PlaceholderBlock height={24} width="60%" />
    {[100, 90, 150].map((width) => (
      <View key={width} style={styles.outline}>
        <PlaceholderBlock height={32} width={32} />
        <PlaceholderBlock height={16} width={width} />
      </View>
    ))}
  </Placeholder>
);

const styles = StyleSheet.create({
  group: { marginBottom: theme.spacing(3) },
  title: { ...theme.typography.heading2, color: theme.palette.grey1, marginBottom: theme.spacing(1) },
  outlines: { padding: theme.spacing(2) },
  outline: { flexDirection: 'row', alignItems: 'center', gap: theme.spacing(2), height: 64 },
});
