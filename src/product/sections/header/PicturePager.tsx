import { type ReactNode, useState } from 'react';
import { FlatList, type NativeScrollEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { sideways } from '#/ui/lists/sideways';
import { theme } from '#/ui/theme/theme';

type PicturePagerProps = {
  addresses: readonly string[];
  /** Of one page, which is as wide as the pager. */
  pageWidth: number;
  renderPage: (address: string, position: number) => ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** Pictures to swipe through, one a page. Dots below them tell the place. */
export function PicturePager({ addresses, pageWidth, renderPage, style }: PicturePagerProps) {
  const [page, setPage] = useState(0);

  function followScrolling({ contentOffset }: NativeScrollEvent) {
    const place = contentOffset.x / pageWidth;
    const nearest = Math.round(place);
    // Phones measure a page at rest a little beside its place.
    if (Math.abs(place - nearest) < 0.01) setPage(nearest);
  }

  return (
    <View style={style}>
      <FlatList
        {...sideways}
        data={addresses}
        getItemLayout={(_, index) => ({ length: pageWidth, offset: pageWidth * index, index })}
        keyExtractor={(address, position) => `${address} ${position}`}
        onScroll={({ nativeEvent }) => followScrolling(nativeEvent)}
        pagingEnabled
        renderItem={({ item, index }) => <View style={{ width: pageWidth }}>{renderPage(item, index)}</View>}
        scrollEventThrottle={16}
      />
      {addresses.length > 1 && (
        <View style={styles.dots}>
          {addresses.map((address, position) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two pictures may have one address
            <View key={`${address} ${position}`} style={[styles.dot, position === page && styles.current]} />
          ))}
        </View>
      )}
    </View>
  );
}

const { palette, spacing } = theme;

const styles = StyleSheet.create({
  dots: { flexDirection: 'row', justifyContent: 'center', gap: spacing(1), marginTop: spacing(0.5) },
  dot: { width: 8, height: 8, borderRadius: 4, borderWidth: 1, borderColor: palette.grey3 },
  current: { backgroundColor: palette.grey3 },
});
