import type { ImageSourcePropType } from 'react-native';

export type WarningMessageProps = { warningMessage: string; warningIcon?: ImageSourcePropType };

export function WarningMessage(_: WarningMessageProps) {
  return null;
}
