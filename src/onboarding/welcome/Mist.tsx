import { StyleSheet } from 'react-native';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';
import { useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';

/** Room for a page's title and its description. */
const TEXT_HEIGHT = 72;
/** Room for the buttons and the consent below them. */
const BUTTONS_HEIGHT = 208;
const FADE_HEIGHT = 96;
const DENSITY = 0.88;

/** In a window on its side the picture reaches behind the texts, so it dissolves there: on a phone, all of it. */
export function Mist({ textTop }: { textTop: number }) {
  const { width, height } = useResponsiveDimensions();
  if (height > width) return null;

  const textEnd = textTop + TEXT_HEIGHT;
  const buttonsTop = height - BUTTONS_HEIGHT;
  const isClearBetween = textEnd + FADE_HEIGHT < buttonsTop - FADE_HEIGHT;
  const densities: [y: number, density: number][] = isClearBetween
    ? [
        [textEnd, DENSITY],
        [textEnd + FADE_HEIGHT, 0],
        [buttonsTop - FADE_HEIGHT, 0],
        [buttonsTop, DENSITY],
      ]
    : [
        [0, DENSITY],
        [height, DENSITY],
      ];

  return (
    <Svg style={StyleSheet.absoluteFill} width={width} height={height}>
      <Defs>
        <LinearGradient id="mist" x1="0" y1="0" x2="0" y2="1">
          {densities.map(([y, density]) => (
            <Stop key={y} offset={y / height} stopColor={theme.palette.lightYellow} stopOpacity={density} />
          ))}
        </LinearGradient>
      </Defs>
      <Rect width="100%" height="100%" fill="url(#mist)" />
    </Svg>
  );
}
