/*
 * Lays member photos side by side and, when there are more ids than fit, covers the last photo
 * with the number of those left. The width measured in `onLayout` goes into state, and the next
 * render cuts the ids to that many. A number given by the caller takes the place of the measured
 * one.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { pluralizeCount } from '#/core/text/text';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { UserIcon } from './UserIcon';

export const USER_ICON_SIZE = theme.spacing(4);
/**
 * Room reckoned for a photo: its own size and 5 more. The measured width is divided by this, so
 * changing the icon size also changes how many fit.
 */
const EACH_USER_ICON_LENGTH = USER_ICON_SIZE + 5;

type UserIconListProps = {
  userIds: readonly string[];
  /** How many there are in all. */
  userCount?: number;
  /** Without it, as many as fit. */
  canShowHowManyIcons?: number;
  overlapping?: boolean;
  /** Null: the row can't be pressed. */
  onPress?: (() => void) | null;
  style?: StyleProp<ViewStyle>;
};

/** Who agrees with an answer: their photos as far as there is room, and how many more there are. */
export function UserIconList(props: UserIconListProps) {
  // Leaving out `onPress` and passing null differ: the default is an empty function, which keeps
  // the row enabled, while null disables it.
  const { userIds, userCount = 0, overlapping, onPress = () => {}, style } = props;
  // Zero until the first layout, so without a given number the first render shows no photo. After
  // that it is at least 1, however narrow the row.
  const [fitting, setFitting] = useState(0);
  const shown = userIds.slice(0, props.canShowHowManyIcons || fitting);
  // With 3 ids, a `userCount` of 10 and one photo shown, 9 are left and the photo carries "+9".
  // The total falls back to the number of ids when no count is given.
  const left = (userCount || userIds.length) - shown.length;
  return (
    <Touchable
      accessibilityHint="press to view users who agree"
      accessibilityLabel={pluralizeCount(userCount, 'user who agrees', 'users who agree')}
      disabled={onPress === null}
      onLayout={({ nativeEvent }) =>
        setFitting(Math.max(1, Math.floor(nativeEvent.layout.width / EACH_USER_ICON_LENGTH)))
      }
      onPress={onPress ?? undefined}
      style={[styles.row, style]}
    >
      {shown.map((userId, position) =>
        position === shown.length - 1 && userIds.length > shown.length ? (
          <MoreUsersIcon key={userId} overlapping={overlapping} userId={userId} usersLeft={left} />
        ) : (
          <UserIcon key={userId} overlapping={overlapping} userId={userId} />
        ),
      )}
    </Touchable>
  );
}

type MoreUsersIconProps = { userId: string; usersLeft: number; overlapping?: boolean };

/** The last photo for which there is room, half covered by the number of those who follow. */
export const MoreUsersIcon = ({ userId, usersLeft, overlapping }: MoreUsersIconProps) => (
  <View style={styles.more}>
    <UserIcon overlapping={overlapping} userId={userId} />
    <View style={styles.disc}>
      <Text adjustsFontSizeToFit numberOfLines={1} style={styles.count}>
        +{usersLeft}
      </Text>
    </View>
  </View>
);

const { palette, typography } = theme;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', height: USER_ICON_SIZE, minWidth: 1.5 * USER_ICON_SIZE },
  more: { width: 1.5 * USER_ICON_SIZE },
  disc: {
    position: 'absolute',
    left: USER_ICON_SIZE / 1.5,
    width: USER_ICON_SIZE,
    height: USER_ICON_SIZE,
    borderRadius: USER_ICON_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.grey5,
  },
  count: { ...typography.body2, fontSize: 9, color: palette.grey1 },
});
