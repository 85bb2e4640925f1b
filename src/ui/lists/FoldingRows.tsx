import { type PropsWithChildren, type ReactElement, useEffect, useState } from 'react';
import { View, type ViewProps } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

/** Rows with keys. The room of one that leaves closes gently, and all that stands below follows, on the whole page. */
export function FoldingRows({ children: rows }: { children: ReactElement[] }) {
  const [heights] = useState(() => new Map<string, number>());
  const keys = rows.map(({ key }) => String(key));
  const [latest, setLatest] = useState<{ keys: string[]; room?: Room }>({ keys });
  if (keys.join() !== latest.keys.join()) setLatest({ keys, room: roomLeft(latest.keys, keys, heights) });

  const { room } = latest;
  const places: { key: string; row?: ReactElement }[] = rows.map((row) => ({ key: String(row.key), row }));
  if (room && !keys.includes(room.key)) places.splice(room.position, 0, { key: room.key });
  return (
    <View>
      {places.map(({ key, row }) => (
        <Place
          formerHeight={key === room?.key ? room.height : 0}
          key={key}
          onLayout={({ nativeEvent }) => heights.set(key, nativeEvent.layout.height)}
        >
          {row}
        </Place>
      ))}
    </View>
  );
}

type PlaceProps = PropsWithChildren<{ formerHeight: number; onLayout: ViewProps['onLayout'] }>;

/** Is as high at first as what stood there before, and sinks to the height of what stands there now. */
function Place({ formerHeight, onLayout, children }: PlaceProps) {
  const minHeight = useSharedValue(formerHeight);
  useEffect(() => minHeight.set(withTiming(0)), [minHeight]);
  const sinking = useAnimatedStyle(() => ({ minHeight: minHeight.get() }));
  return (
    <Animated.View onLayout={onLayout} style={sinking}>
      {children}
    </Animated.View>
  );
}

type Room = { key: string; position: number; height: number };

/** What has become free between the rows. A new row that stands there takes it over; otherwise it has a place of its own. */
function roomLeft(before: string[], now: string[], heights: Map<string, number>): Room | undefined {
  const gone = before.filter((key) => !now.includes(key));
  const position = before.findIndex((key) => gone.includes(key));
  if (position < 0) return;
  const heir = now[position];
  return {
    key: heir && !before.includes(heir) ? heir : `room of ${gone}`,
    position,
    height: gone.reduce((sum, key) => sum + (heights.get(key) ?? 0), 0),
  };
}
