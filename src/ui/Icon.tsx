import { type ColorValue, Image, type ImageSourcePropType, type ImageStyle, type StyleProp } from 'react-native';

type IconProps = {
  source: ImageSourcePropType;
  /** Its height and width. */
  size?: number;
  /** Paints a single-coloured icon. */
  color?: ColorValue;
  style?: StyleProp<ImageStyle>;
  testID?: string;
};

/** A square picture of the catalogue beside a text or in a button; a screen reader skips it. */
export function Icon({ source, size = 24, color, style, testID }: IconProps) {
  return <Image source={source} style={[{ width: size, height: size }, style]} testID={testID} tintColor={color} />;
}
