import { type PropsWithChildren, type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import { theme } from '#/ui/theme/theme';
import { dropPressOfDrag } from './dropPressOfDrag';

const PANEL_WIDTH = 96;
const START_DISTANCE = 8;

type SwipeableRowProps = PropsWithChildren<{
  /** Names what the row shows: a row that goes on to something else closes. */
  id: string;
  /** Come into sight as the row slides to the right and to the left. Without one, the row stays where it is. */
  leftPanel?: ReactNode;
  rightPanel?: ReactNode;
}>;

/** A row that slides aside to uncover what else can be done with it. */
export function SwipeableRow({ id, leftPanel, rightPanel, children }: SwipeableRowProps) {
  const row = useRef<SwipeableMethods>(null);
  const [openSide, setOpenSide] = useState<'left' | 'right' | 'none'>('none');

  // biome-ignore lint/correctness/useExhaustiveDependencies: a list hands its rows on
  useEffect(() => {
    row.current?.reset();
    setOpenSide('none');
  }, [id]);

  const panel = (side: 'left' | 'right', content: ReactNode) => (
    <View
      aria-hidden={openSide !== side}
      importantForAccessibility={openSide === side ? 'auto' : 'no-hide-descendants'}
      style={styles.panel}
    >
      {content}
    </View>
  );

  return (
    <Swipeable
      dragOffsetFromLeftEdge={START_DISTANCE}
      dragOffsetFromRightEdge={START_DISTANCE}
      leftThreshold={PANEL_WIDTH / 2}
      onSwipeableClose={() => setOpenSide('none')}
      onSwipeableCloseStartDrag={dropPressOfDrag}
      onSwipeableOpenStartDrag={dropPressOfDrag}
      onSwipeableOpen={(direction) => setOpenSide(direction === 'right' ? 'left' : 'right')}
      overshootLeft={false}
      overshootRight={false}
      ref={row}
      renderLeftActions={leftPanel ? () => panel('left', leftPanel) : undefined}
      renderRightActions={rightPanel ? () => panel('right', rightPanel) : undefined}
      rightThreshold={PANEL_WIDTH / 2}
    >
      {children}
    </Swipeable>
  );
}

const styles = StyleSheet.create({
  panel: { width: PANEL_WIDTH + theme.spacing(1), paddingRight: theme.spacing(1) },
});
