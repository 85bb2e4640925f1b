import type { ViewStyle } from 'react-native';
import { phoneSystem } from '#/platform/os';

export type ShadowSettings = { offsetY: number; radius: number; opacity: number; elevation: number };

/** A soft black shadow under a view. Android draws its own for the height that the view seems to have. */
export function shadow({ offsetY, radius, opacity, elevation }: ShadowSettings): ViewStyle {
  if (phoneSystem === 'android') return { elevation };
  return {
    shadowColor: '#000000',
    shadowOffset: { width: 0, height: offsetY },
    shadowRadius: radius,
    shadowOpacity: opacity,
  };
}
