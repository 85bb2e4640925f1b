/*
 * Shows the member's coupons, or what stands in for them: outlines while loading, a failure with a
 * retry, a notice to guests, or word that there are no offers. The coupons and their status live
 * in the stores holder; this screen reads them there and asks for the first, further and refreshed
 * pages. Coupons at hand are shown whatever the status, so a later failure only adds a notice
 * below them.
 */
import { FlashList } from '@shopify/flash-list';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { type Load, notLoaded } from '#/core/load';
import { pluralizeCount } from '#/core/text/text';
import { useCustomer } from '#/customer/customer';
import type { Coupon } from '#/stores/memberCoupons';
import { useStoresContext } from '#/stores/StoresContext';
import { imageAssets } from '#/ui/assets/imageAssets';
import { useBusy } from '#/ui/buttons/useBusy';
import { ListCell } from '#/ui/lists/ListCell';
import { LoadFailure } from '#/ui/screens/LoadFailure';
import { NothingToShow } from '#/ui/screens/NothingToShow';
import { Placeholder, PlaceholderBlock } from '#/ui/screens/Placeholder';
import { RefreshControl } from '#/ui/screens/RefreshControl';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { useUpToDate } from '#/ui/screens/useUpToDate';
import { Text } from '#/ui/text/Text';
import { CONTENT_HORIZONTAL_PADDING, useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';
import { CouponDetailsModal } from './CouponDetailsModal';
import { CouponListItem } from './CouponListItem';

/** What the signed-in member may have cheaper. */
export function CouponsScreen() {
  // Undefined for a guest. Then nothing is asked for on opening, and coupons still in the holder
  // stay off the screen.
  const userId = useCustomer(({ atgProfile }) => atgProfile?.atgUserId);
  const load = useStoresContext(({ fetchCouponsAction }) => fetchCouponsAction);
  // The holder has no memberCoupons before the first request, so notLoaded gives data and status
  // something to be read from.
  const { data, status } = useStoresContext(({ memberCoupons }) => memberCoupons) ?? notLoaded;
  useUpToDate(() => userId && load(), userId);

  return (
    <ScreenContainer>
      {userId && data && data.entries.length > 0 ? (
        <CouponsList coupons={data.entries} hasFailed={status === 'failed'} />
      ) : (
        <NoCoupons isGuest={!userId} onRetry={load} status={status} />
      )}
    </ScreenContainer>
  );
}

type NoCouponsProps = { isGuest: boolean; status: Load<unknown>['status']; onRetry: () => Promise<void> };

function NoCoupons({ isGuest, status, onRetry }: NoCouponsProps) {
  // The status is ignored for guests, here and in the next test. Without a profile
  // fetchCouponsAction returns at once, so a retry would do nothing for them.
  if (!isGuest && status === 'loading') return <CouponOutlines />;
  if (!isGuest && status === 'failed') {
    return <LoadFailure onRetry={onRetry} title="Your coupons couldn't be loaded." />;
  }
  // Guests end up here, and so do members whose request succeeded without bringing a coupon.
  return (
    <NothingToShow
      description={isGuest ? 'Please create an account to get great deals' : 'Check back in regularly for great deals.'}
      picture={imageAssets.coupons}
      style={styles.notice}
      testID="emptyCoupons"
      title={isGuest ? 'Coupons are unavailable to guests' : 'No new offers available'}
    />
  );
}

const CouponOutlines = () => (
  <Placeholder style={styles.outlines}>
    {[1, 2, 3].map((number) => (
      <PlaceholderBlock height={270} key={number} width="100%" />
    ))}
  </Placeholder>
);

function CouponsList({ coupons, hasFailed }: { coupons: Coupon[]; hasFailed: boolean }) {
  // Serves both the retry and the pull to refresh. It starts again at the first page but goes as
  // far as the list had come: from a skip of 40 it keeps asking until skip is at least 40 or no
  // more can be loaded.
  const load = useStoresContext(({ fetchCouponsAction }) => fetchCouponsAction);
  const loadMore = useStoresContext(({ fetchMoreCouponsAction }) => fetchMoreCouponsAction);
  // Closing turns only isOpen off and keeps the coupon, so the sheet doesn't go blank while it
  // slides away.
  const [{ coupon, isOpen }, setDetails] = useState<{ coupon?: Coupon; isOpen: boolean }>({ isOpen: false });
  // Only the pull to refresh goes through run, so a retry or a further page doesn't start the
  // refresh spinner.
  const { isBusy, run } = useBusy();
  const { width } = useResponsiveDimensions();
  return (
    <>
      <FlashList
        CellRendererComponent={ListCell}
        contentContainerStyle={{ paddingVertical: spacing(2), paddingHorizontal: CONTENT_HORIZONTAL_PADDING(width) }}
        data={coupons}
        keyExtractor={({ id }) => id}
        ListFooterComponent={
          hasFailed ? <LoadFailure isSection onRetry={load} title="Some coupons couldn't be loaded." /> : null
        }
        ListHeaderComponent={<Text style={styles.count}>{pluralizeCount(coupons.length, 'offer', 'offers')}</Text>}
        onEndReached={() => {
          // After a failure, reaching the end no longer asks by itself, which could repeat the
          // failing request at every scroll; the member retries or pulls instead. When there are
          // no more pages, fetchMoreCouponsAction returns without asking.
          if (!hasFailed) loadMore();
        }}
        refreshControl={<RefreshControl onRefresh={() => run(load)} refreshing={isBusy} />}
        renderItem={({ item }) => (
          <CouponListItem coupon={item} onPress={() => setDetails({ coupon: item, isOpen: true })} />
        )}
      />
      <CouponDetailsModal coupon={coupon} isOpen={isOpen} onDismiss={() => setDetails({ coupon, isOpen: false })} />
    </>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  outlines: { gap: spacing(3), paddingTop: spacing(7), paddingHorizontal: spacing(2), overflow: 'hidden' },
  notice: { justifyContent: 'center', padding: spacing(4) },
  count: { ...typography.subTitle2, color: palette.grey2, textAlign: 'center', marginBottom: spacing(2) },
});
