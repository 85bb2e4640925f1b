/*
 * Replaces the header of the current screen with one that leaves the page at the left and ticks or
 * unticks everything at the right.
 */
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { pop } from '#/navigation/service';
import { WishListEditHeader } from './WishListEditHeader';

/** Puts into the header the way to tick all products, or none of them. */
export function useTickHeader(
  eans: readonly string[],
  tickedEans: readonly string[],
  setTicked: (eans: ReadonlySet<string>) => void,
) {
  const navigation = useNavigation();
  // Comparing lengths is enough as long as tickedEans is a part of eans, which the caller ensures
  // by filtering.
  const areAllTicked = tickedEans.length === eans.length;
  // Runs before the screen is painted, and again when the ticks change what the right button does.
  useLayoutEffect(() => {
    navigation.setOptions({
      header: () => (
        <WishListEditHeader
          onPressLeft={pop}
          onPressRight={() => setTicked(new Set(areAllTicked ? [] : eans))}
          titleLeft="Done"
          titleRight={areAllTicked ? 'deselect all' : 'select all'}
        />
      ),
    });
  }, [navigation, areAllTicked, eans, setTicked]);
}
