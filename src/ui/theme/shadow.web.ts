import type { ViewStyle } from 'react-native';
import { phoneSystem } from '#/platform/os';
import type { ShadowSettings } from './shadow';

/** A browser's blur is twice as wide as a phone's shadow radius, and it knows no height. */
export function shadow({ offsetY, radius, opacity, elevation }: ShadowSettings): ViewStyle {
  return {
    boxShadow:
      phoneSystem === 'android'
        ? `0 ${elevation}px ${elevation * 2}px rgba(0, 0, 0, 0.2), 0 0 1px rgba(0, 0, 0, 0.16)`
        : `0 ${offsetY}px ${radius * 2}px rgba(0, 0, 0, ${opacity})`,
  };
}
