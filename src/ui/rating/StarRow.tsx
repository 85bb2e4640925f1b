import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { icons } from '#/ui/assets/icons';
import { fiveStars } from '#/ui/assets/stars';
import { Touchable } from '#/ui/buttons/Touchable';
import { Icon } from '#/ui/Icon';

type StarRowProps = {
  /** 0 to 5; the star that a fraction falls on is filled in part. */
  rating: number;
  size: number;
  /** Called with the number of the pressed star. Without it the stars only show. */
  onStarPress?: (stars: number) => void;
};

const STARS = [1, 2, 3, 4, 5];

export function StarRow({ rating, size, onStarPress }: StarRowProps) {
  if (!onStarPress) return <StarsToSee filled={Math.min(5, Math.max(0, rating))} size={size} />;
  return (
    <View style={styles.row}>
      {STARS.map((number) => (
        <Touchable
          accessibilityLabel={number === 1 ? '1 star' : `${number} stars`}
          accessibilityRole="radio"
          accessibilityState={{ checked: number === rating }}
          key={number}
          onPress={() => onStarPress(number)}
        >
          <Icon size={size} source={number <= rating ? icons.fullStar : icons.emptyStar} />
        </Touchable>
      ))}
    </View>
  );
}

/** Long lists are full of them, so all stars of a kind are one picture. */
const StarsToSee = ({ filled, size }: { filled: number; size: number }) => (
  <View style={{ width: 5 * size, height: size }}>
    {filled < 5 && <Strip from={Math.floor(filled)} size={size} source={fiveStars.empty} to={5} />}
    {filled > 0 && <Strip from={0} size={size} source={fiveStars.full} to={filled} />}
  </View>
);

type StripProps = { source: ImageSourcePropType; size: number; from: number; to: number };

/** A row of five stars, cut off on either side. */
const Strip = ({ source, size, from, to }: StripProps) => (
  <View style={[styles.strip, { left: from * size, width: (to - from) * size }]}>
    <Image source={source} style={{ width: 5 * size, height: size, marginLeft: -from * size }} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  strip: { position: 'absolute', overflow: 'hidden' },
});
