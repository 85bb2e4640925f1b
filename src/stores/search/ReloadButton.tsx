/*
 * Offers a new search once the map lies too far from the location the search context holds. A
 * press searches around the given place through that context, and the button shows a spinner until
 * the search settles.
 */
import { StyleSheet, View } from 'react-native';
import type { Position } from '#/platform/location';
import { milesBetween } from '#/stores/distance';
import { Button } from '#/ui/buttons/Button';
import { useBusy } from '#/ui/buttons/useBusy';
import { theme } from '#/ui/theme/theme';
import { useStoresSearchContext } from './StoresSearchContext';
import { FLOATING_HEIGHT } from './sheetHeights';

/** The search covers what lies nearer. */
const COVERED_MILES = 100;

/** Offers to search where the customer has moved the map to. */
export function ReloadButton({ place }: { place: Position }) {
  const userLocation = useStoresSearchContext((search) => search.userLocation);
  const searchNearby = useStoresSearchContext((search) => search.searchNearby);
  const { isBusy, run } = useBusy();
  // Without a known location there is nothing to measure from, so nothing is offered. The limit
  // itself still counts as covered: 100 miles shows no button, 101 does.
  const isFar = userLocation !== null && milesBetween(place, userLocation) > COVERED_MILES;
  // A search under way keeps the button up even if the place no longer counts as far, so the
  // spinner doesn't vanish halfway.
  if (!isFar && !isBusy) return null;
  return (
    <View pointerEvents="box-none" style={styles.row}>
      <View style={styles.ground}>
        <Button
          linkGreen
          onPress={() => run(() => searchNearby(place))}
          showSpinner={isBusy}
          style={styles.button}
          testID="storeSearchScreen_redoSearchButton"
          textStyle={styles.text}
          textTransform
          variant="outlined"
        >
          Reload Stores in Area
        </Button>
      </View>
    </View>
  );
}

/**
 * The row spans the map's width only to centre the button; box-none lets touches beside it reach
 * the map.
 */
const styles = StyleSheet.create({
  row: { position: 'absolute', top: FLOATING_HEIGHT + theme.spacing(1.5), left: 0, right: 0, alignItems: 'center' },
  // Nothing of the map shows through a button that waits.
  ground: { borderRadius: 22, backgroundColor: theme.palette.white, ...theme.boxShadow.button },
  button: { minHeight: 44, borderRadius: 22 },
  // With room for the spinner.
  text: { letterSpacing: 0.14, marginHorizontal: theme.spacing(2.5) },
});
