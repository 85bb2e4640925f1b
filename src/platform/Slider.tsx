import NativeSlider from '@react-native-community/slider';
import { Image, type ImageRequireSource } from 'react-native';

export type SliderProps = {
  value: number;
  /** The slider begins at 0 and moves in whole steps. */
  maximum: number;
  onChange: (value: number) => void;
  /** What a screen reader calls it. */
  label: string;
  color: string;
  thumb: ImageRequireSource;
  testID?: string;
};

/** Chooses an amount by a pull of the finger. */
export const Slider = ({ value, maximum, onChange, label, color, thumb, testID }: SliderProps) => (
  <NativeSlider
    accessibilityLabel={label}
    maximumValue={maximum}
    minimumTrackTintColor={color}
    minimumValue={0}
    onSlidingComplete={onChange}
    onValueChange={onChange}
    step={1}
    testID={testID}
    thumbImage={Image.resolveAssetSource(thumb)}
    value={value}
  />
);
