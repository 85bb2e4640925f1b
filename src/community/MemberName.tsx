/*
 * Shows a member's picture and name in one row and opens their profile when pressed. The name
 * comes from the store by `uid`, while the address of the picture is made from the `uid` alone.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { memberNameSelector } from '#/community/selectors';
import { config } from '#/core/config/config';
import type { RootState } from '#/core/store/rootState';
import { Params, Routes } from '#/navigation/routes';
import { push } from '#/navigation/service';
import { FastImage } from '#/ui/book/FastImage';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

/** A member of the reading community, with the way to their profile. Somebody unknown takes no room. */
export function MemberName({ uid, size }: { uid: string; size: number }) {
  const name = useSelector((state: RootState) => memberNameSelector(state, { uid }));
  // An empty name counts as unknown too. The hook stands above this return because hooks must run
  // in the same order at each render.
  if (!name) return null;
  // The `uid` enters the address through a function, since `replace` would read signs such as `$&`
  // in a plain string as patterns.
  return (
    <Touchable onPress={() => push(Routes.PROFILE__MAIN, { [Params.YARNIX_MEMBER_UID]: uid })} style={styles.row}>
      <View style={styles.ring}>
        <FastImage
          source={{ uri: config.api.yarnix.avatarUrl.replace('<uid>', () => uid) }}
          style={{ width: size, height: size }}
        />
      </View>
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
    </Touchable>
  );
}

const { palette, spacing, typography } = theme;

/**
 * The ring clips the picture to a circle for sizes up to 200, twice its radius. `flex: 1` gives
 * the name the rest of the row, so that a long one is cut to one line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(2) },
  ring: { borderRadius: 100, overflow: 'hidden', backgroundColor: palette.lightDisabledGrey },
  name: { ...typography.body1, flex: 1, color: palette.grey1 },
});
