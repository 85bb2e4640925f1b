import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { RecentlyViewedItems } from '#/catalog/RecentlyViewedItems';
import { recentlyViewedSelector, useRecentlyViewed } from '#/catalog/recentlyViewed';
import { LL_HOME_SOURCE } from '#/core/analytics/events';
import { isHomeOpen, useHomeContext } from '#/home/HomeContext';
import { BackgroundLineBottom } from '#/showcase/BackgroundLineBottom';
import type { CardProps } from '#/showcase/records';
import { theme } from '#/ui/theme/theme';

/** What the customer has looked at lately. */
export function HomeCardThirteen({ content }: CardProps<'TypeThirteen'>) {
  const isEmpty = useRecentlyViewed((holder) => recentlyViewedSelector(holder).length === 0);
  const page = useHomeContext(({ homeDetails }) => homeDetails);
  const [isShown, setIsShown] = useState(false);

  // The first product mostly joins the list on its own page. What lies below here then keeps its place until the home page
  // loads anew.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each load of the page is a new occasion
  useEffect(() => {
    if (isHomeOpen()) setIsShown(!isEmpty);
  }, [isEmpty, page]);

  if (isEmpty || !isShown) return null;
  return (
    <BackgroundLineBottom style={styles.card}>
      <RecentlyViewedItems header={content.name || undefined} headerTypography="heading2" sourcePage={LL_HOME_SOURCE} />
    </BackgroundLineBottom>
  );
}

const styles = StyleSheet.create({ card: { marginVertical: theme.spacing(3) } });
