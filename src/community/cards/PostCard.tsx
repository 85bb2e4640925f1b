/*
 * Draws the frame that the cards here share: a pressable surface with the category on top, then
 * whatever the caller nests, spaced by one gap. The caller's style comes last in the array, so it
 * overrides the frame's own.
 */
import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CardPress } from '#/showcase/CardPress';
import { theme } from '#/ui/theme/theme';
import { CategoryGrid } from '../categories/CategoryGrid';
import type { Id } from '../records/ids';

/**
 * Without a categoryId the grid gets [undefined] and draws nothing, so the children move up.
 */
type PostCardProps = PropsWithChildren<{ categoryId?: Id; onPress: () => void; style?: StyleProp<ViewStyle> }>;

/** A question or an answer, under the name of its category. */
export const PostCard = ({ categoryId, onPress, style, children }: PostCardProps) => (
  <CardPress onPress={onPress} style={[styles.card, style]}>
    <CategoryGrid categoryIds={[categoryId]} center size="small" />
    {children}
  </CardPress>
);

/** Sets the end of a card apart. */
export const CardDivider = () => <View style={styles.divider} />;

const { boxShadow, palette, spacing } = theme;

const styles = StyleSheet.create({
  card: {
    ...boxShadow.container,
    gap: spacing(2),
    padding: spacing(2),
    borderRadius: 4,
    backgroundColor: palette.white,
  },
  divider: { alignSelf: 'center', width: spacing(6), height: 1, backgroundColor: palette.grey5 },
});
