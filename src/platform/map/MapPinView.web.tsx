/*
 * Draws one pin of the browser's map as a picture that can be pressed, and while it is open a
 * second button above it with its title. It keeps no state: the parent says where the pin stands
 * and whether it is open, and hears of presses through the callbacks. The point counts in pixels
 * from the middle of the map, so the parent has to put the pin into a box that starts there.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import type { MapPin } from './mapTypes';
import type { Point } from './mapView';

type MapPinViewProps = {
  pin: MapPin;
  point: Point;
  isOpen: boolean;
  onPress: () => void;
  onPressTitle: () => void;
};

/** A place on the map, with its title above it while it is open. */
export function MapPinView({ pin, point, isOpen, onPress, onPressTitle }: MapPinViewProps) {
  const { title, picture, width, height, anchor, zIndex } = pin;
  // Moves the picture so that its anchor meets the point. With a point of 100, 50 and a picture of
  // 35 by 28 anchored at 0.3, 1, the upper left corner comes to 89.5, 22.
  const [x, y] = [point.x - anchor.x * width, point.y - anchor.y * height];
  return (
    <View style={[styles.pin, { transform: [{ translateX: x }, { translateY: y }], zIndex }]}>
      <Pressable accessibilityLabel={title} accessibilityRole="button" onPress={onPress}>
        <Image source={picture} style={{ width, height }} />
      </Pressable>
      {isOpen && (
        <View style={[styles.titleAnchor, { left: anchor.x * width, bottom: height + 6 }]}>
          <Pressable
            accessibilityLabel={`Open ${title}`}
            accessibilityRole="button"
            onPress={onPressTitle}
            style={styles.title}
          >
            <Text numberOfLines={1} style={styles.titleText}>
              {title}
            </Text>
            <Text aria-hidden style={styles.arrow}>
              ›
            </Text>
          </Pressable>
        </View>
      )}
    </View>
  );
}

/**
 * The title's anchor is 0 wide and centers what it holds, so a title of whatever length spreads
 * evenly to both sides of the place. Being absolute, it adds nothing to the height of the pin,
 * from which its `bottom` is counted.
 */
const styles = StyleSheet.create({
  pin: { position: 'absolute' },
  titleAnchor: { position: 'absolute', width: 0, alignItems: 'center' },
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 40,
    maxWidth: 260,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: '#ffffff',
    boxShadow: '0 1px 5px rgba(33, 40, 45, 0.25)',
  },
  titleText: { flexShrink: 1, fontFamily: 'Lato-Bold', fontSize: 14, color: '#21282d' },
  arrow: { fontFamily: 'Lato-Regular', fontSize: 20, lineHeight: 22, color: '#347d56' },
});
