import { StyleSheet, View } from 'react-native';
import { popToTop } from '#/navigation/service';
import { icons } from '#/ui/assets/icons';
import { nav } from '#/ui/assets/nav';
import { Touchable } from '#/ui/buttons/Touchable';
import { HeaderContainer, HeaderRow } from '#/ui/header/HeaderContainer';
import { HeaderHeading } from '#/ui/header/HeaderHeading';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type SheetBarProps = {
  /** The way back; a sheet's first screen has a heading in its place. */
  back?: { label: string; screenReaderLabel: string; onPress: () => void };
  heading?: string;
  /** Closes the sheet, whatever lies in it. */
  onClose: () => void;
};

/** The header of the café's screens that lie over others as a sheet. */
export const SheetBar = ({ back, heading, onClose }: SheetBarProps) => (
  <HeaderContainer style={styles.bar}>
    <View style={styles.handle} />
    <HeaderRow>
      {back ? (
        <Touchable
          accessibilityLabel={back.screenReaderLabel}
          accessibilityRole="button"
          hitSlop={8}
          onPress={back.onPress}
          style={styles.back}
        >
          <Icon size={32} source={nav.topBar.back} />
          <Text numberOfLines={1} style={styles.label}>
            {back.label}
          </Text>
        </Touchable>
      ) : (
        <HeaderHeading>{heading}</HeaderHeading>
      )}
      <Touchable accessibilityLabel="close" accessibilityRole="button" hitSlop={8} onPress={onClose}>
        <Icon size={32} source={icons.icon_close} />
      </Touchable>
    </HeaderRow>
  </HeaderContainer>
);

/** A sheet has a stack of its own, which lies in another one. */
export function leaveSheet() {
  popToTop();
  popToTop();
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  bar: { backgroundColor: palette.white },
  handle: {
    position: 'absolute',
    top: spacing(1),
    alignSelf: 'center',
    width: spacing(4),
    height: spacing(0.5),
    borderRadius: spacing(0.25),
    backgroundColor: palette.grey5,
  },
  back: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  label: { ...typography.subTitle1, flexShrink: 1, marginLeft: spacing(1) },
});
