/*
 * Shows the recently viewed products under an optional heading, and nothing at all while there are
 * none. The list itself is not passed on from here; this card only asks the shared holder whether
 * it is empty.
 */
import { StyleSheet } from 'react-native';
import { RecentlyViewedItems } from '#/catalog/RecentlyViewedItems';
import { recentlyViewedSelector, useRecentlyViewed } from '#/catalog/recentlyViewed';
import { LL_HOME_SOURCE } from '#/core/analytics/events';
import { theme } from '#/ui/theme/theme';
import { BackgroundLineBottom } from './BackgroundLineBottom';
import type { CardProps } from './records';

/** What the customer has looked at lately. */
export function HomeCardThirteen({ content }: CardProps<'TypeThirteen'>) {
  const isEmpty = useRecentlyViewed((holder) => recentlyViewedSelector(holder).length === 0);
  // Leaves out the background too, so no empty strip with margins remains. The hook above has to
  // stay before this return, because hooks must run on every render.
  if (isEmpty) return null;
  return (
    <BackgroundLineBottom style={styles.card}>
      <RecentlyViewedItems header={content.name || undefined} headerTypography="heading2" sourcePage={LL_HOME_SOURCE} />
    </BackgroundLineBottom>
  );
}

const styles = StyleSheet.create({ card: { marginVertical: theme.spacing(3) } });
