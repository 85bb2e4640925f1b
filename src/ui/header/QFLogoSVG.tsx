import Svg, { ClipPath, Defs, G, Path, Rect } from 'react-native-svg';
import { wordMark } from '#/ui/assets/wordMark';

type QFLogoSVGProps = {
  width?: number;
  height?: number;
  /** Scales the letters; width and height only size the area that they stand in. */
  scale?: number;
  textColor?: string;
  ampersandColor?: string;
};

/** The shop's name as its word mark. */
export function QFLogoSVG({ width, height, scale, textColor = '#575454', ampersandColor = '#C2A02E' }: QFLogoSVGProps) {
  return (
    <Svg
      accessible
      accessibilityLabel="Quillfield, image"
      accessibilityRole="image"
      fill="none"
      height={height || 43}
      testID="homepage_headerSection_logoImage"
      width={width || 500}
    >
      <Defs>
        <ClipPath id="wordMark">
          <Rect height={42.096} width={500} />
        </ClipPath>
      </Defs>
      <G clipPath="url(#wordMark)" scale={scale}>
        <Path d={wordMark.ampersand} fill={ampersandColor} />
        <Path d={wordMark.letters} fill={textColor} />
      </G>
    </Svg>
  );
}
