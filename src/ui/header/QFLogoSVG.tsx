import type { Ref } from 'react';
import { View, type ViewInstance } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { wordMark } from '#/ui/assets/wordMark';

type QFLogoSVGProps = {
  /** The room that the mark takes. Its letters have a size of their own, 500 x 42 times `scale`. */
  width?: number;
  height?: number;
  scale?: number;
  textColor?: string;
  ampersandColor?: string;
  ref?: Ref<ViewInstance>;
};

/** The shop's name as its word mark. */
export function QFLogoSVG(props: QFLogoSVGProps) {
  const { width, height, scale = 1, textColor = '#575454', ampersandColor = '#C2A02E', ref } = props;
  return (
    <View
      accessibilityLabel="Quillfield, image"
      accessibilityRole="image"
      accessible
      ref={ref}
      style={{ width: width || 500, height: height || 43 }}
      testID="homepage_headerSection_logoImage"
    >
      {/* The tail of the Q ends at 42: a drawing that ended there too would lose its last pixel. */}
      <Svg height={45 * scale} style={{ flexShrink: 0 }} viewBox="0 0 500 45" width={500 * scale}>
        <Path d={wordMark.ampersand} fill={ampersandColor} />
        <Path d={wordMark.letters} fill={textColor} />
      </Svg>
    </View>
  );
}
