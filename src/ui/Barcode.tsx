import JsBarcode from 'jsbarcode';
import Svg, { Path } from 'react-native-svg';

type BarcodeProps = {
  code: string;
  height: number;
  /** The widest a bar of one unit gets. */
  unit?: number;
};

/** A code as the bars (Code 128) that the tills read. */
export function Barcode({ code, height, unit = 2 }: BarcodeProps) {
  const units = code128(code);
  const bars = [...units.matchAll(/1+/g)].map(({ index, 0: bar }) => `M${index} 0h${bar.length}v1h-${bar.length}z`);
  return (
    <Svg
      accessibilityLabel={`Barcode ${code}`}
      accessibilityRole="image"
      height={height}
      preserveAspectRatio="none"
      style={{ maxWidth: units.length * unit }}
      viewBox={`0 0 ${units.length} 1`}
      width="100%"
    >
      <Path d={bars.join('')} fill="black" />
    </Svg>
  );
}

/** A 1 for each black unit, a 0 for each white one. */
function code128(code: string) {
  const drawing: { encodings?: { data: string }[] } = {};
  JsBarcode(drawing, code, { format: 'CODE128', valid: () => {} });
  return drawing.encodings?.map(({ data }) => data).join('') ?? '';
}
