/*
 * Shows a member's icon and name side by side, as one pressable that opens the profile of the
 * member with that uid. The same uid picks the icon, so a member without a name can still be drawn
 * and opened.
 */
import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Params, Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { UserIcon } from '../avatars/UserIcon';

type MemberNameProps = {
  uid: string;
  /** A deleted member has none. */
  name?: string;
  /**
   * Taken from UserIcon's own props, so the sizes allowed here follow that component.
   */
  size: ComponentProps<typeof UserIcon>['size'];
  /**
   * Applied after the row style, so its entries win.
   */
  style?: StyleProp<ViewStyle>;
};

/** A member of the reading community, with the way to their profile. */
export const MemberName = ({ uid, name, size, style }: MemberNameProps) => (
  <Touchable
    accessibilityLabel={name}
    onPress={() => navigate(Routes.PROFILE__MAIN, { [Params.YARNIX_MEMBER_UID]: uid })}
    style={[styles.row, style]}
  >
    <UserIcon size={size} userId={uid} />
    <Text numberOfLines={1} style={styles.name}>
      {name}
    </Text>
  </Touchable>
);

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(2) },
  name: { ...typography.body1, flexShrink: 1, color: palette.grey1 },
});
