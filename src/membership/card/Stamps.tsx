import { StyleSheet, View } from 'react-native';

/** So many stamps make a reward. */
export const STAMPS_FOR_REWARD = 10;

type StampsProps = {
  /** How many the customer has; without a number nobody knows. */
  count?: number;
  color: string;
  size?: number;
  testID?: string;
};

/** A circle for each stamp: filled ones, and those that are missing to the next reward. */
export const Stamps = ({ count, color, size = 12, testID }: StampsProps) => (
  <View style={styles.row} testID={testID}>
    {Array.from({ length: Math.max(count ?? 0, STAMPS_FOR_REWARD) }, (_, position) => (
      <View
        // biome-ignore lint/suspicious/noArrayIndexKey: the circles differ in nothing but their place
        key={position}
        style={[
          { width: size, borderColor: color },
          count === undefined ? styles.dash : [styles.circle, { height: size, borderRadius: size / 2 }],
          position + 1 <= (count ?? 0) && { backgroundColor: color },
        ]}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 4, minHeight: 12, alignItems: 'center' },
  circle: { borderWidth: 1 },
  dash: { borderTopWidth: 1 },
});
