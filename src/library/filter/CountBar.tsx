import type { PropsWithChildren, ReactNode } from 'react';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { icons } from '#/ui/assets/icons';
import { Button } from '#/ui/buttons/Button';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type CountBarProps = PropsWithChildren<{
  /** How much the list holds, in words. */
  count: string;
  /** Stands at the end of the bar. */
  end?: ReactNode;
}>;

/** Stands above a list, with what changes the way it is shown. */
export const CountBar = ({ count, children, end }: CountBarProps) => (
  <View style={styles.bar}>
    <View style={styles.side}>{children}</View>
    <Text style={styles.count}>{count}</Text>
    <View style={[styles.side, styles.end]}>{end}</View>
  </View>
);

type BarButtonProps = { icon: ImageSourcePropType; label: string; disabled: boolean; onPress: () => void };

export const BarButton = ({ icon, label, ...button }: BarButtonProps) => (
  <Button accessibilityLabel={label} icon {...button}>
    <Icon color={button.disabled ? palette.disabledGrey : palette.grey1} source={icon} />
  </Button>
);

/** Shows a list as covers or as rows. */
export const GridToggle = ({ isGrid, ...button }: Omit<BarButtonProps, 'icon' | 'label'> & { isGrid: boolean }) => (
  <BarButton
    icon={isGrid ? icons.listView : icons.gridView}
    label={isGrid ? 'show list view' : 'show grid view'}
    {...button}
  />
);

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', minHeight: spacing(5) },
  side: { width: spacing(4) },
  end: { alignItems: 'flex-end' },
  count: { ...typography.body2, flex: 1, color: palette.grey2, textAlign: 'center' },
});
