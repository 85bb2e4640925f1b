import type { PropsWithChildren } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Touchable } from '#/ui/buttons/Touchable';

type CardPressProps = PropsWithChildren<{ onPress?: () => void; style?: StyleProp<ViewStyle>; testID?: string }>;

/**
 * Lets a finger press a whole card that holds buttons of its own. Screen readers and keyboards pass over it, so one of
 * those buttons has to do the same.
 */
export const CardPress = (props: CardPressProps) => (
  <Touchable accessibilityRole="none" accessible={false} {...props} />
);
