import { StyleSheet, View } from 'react-native';
import { icons } from '#/ui/assets/icons';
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
  return (
    <View style={styles.row}>
      {STARS.map((number) => {
        const star = <Star fill={Math.min(1, Math.max(0, rating - number + 1))} size={size} />;
        if (!onStarPress) return <View key={number}>{star}</View>;
        return (
          <Touchable
            accessibilityLabel={number === 1 ? '1 star' : `${number} stars`}
            accessibilityRole="radio"
            accessibilityState={{ checked: number === rating }}
            key={number}
            onPress={() => onStarPress(number)}
          >
            {star}
          </Touchable>
        );
      })}
    </View>
  );
}

function Star({ fill, size }: { fill: number; size: number }) {
  return (
    <>
      {fill < 1 && <Icon size={size} source={icons.emptyStar} />}
      {fill > 0 && (
        <View style={[fill < 1 && styles.part, { width: size * fill }]}>
          <Icon size={size} source={icons.fullStar} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  part: { position: 'absolute', overflow: 'hidden' },
});
