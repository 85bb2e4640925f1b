import { StyleSheet } from 'react-native';
import { theme } from '#/ui/theme/theme';

/** How wide an address or a card is where several stand side by side: the next one peeks in. */
export const tileWidthIn = (windowWidth: number) => Math.min(330, Math.round(windowWidth / 1.35));

/** The box around an address or a card that can be chosen. */
export const tileStyle = (isSelected: boolean) => [styles.tile, isSelected && styles.selected];

const styles = StyleSheet.create({
  tile: {
    gap: 8,
    padding: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: theme.palette.disabledGrey,
    backgroundColor: theme.palette.white,
  },
  selected: { borderColor: theme.palette.linkGreen },
});
