import { Image, type ImageSourcePropType } from 'react-native';

type StepIconProps = { source: ImageSourcePropType; label: string; testID?: string };

/** Takes the place of a step's number. A screen reader says what it stands for. */
export const StepIcon = ({ source, label, testID }: StepIconProps) => (
  <Image accessibilityLabel={label} accessible source={source} style={{ width: 28, height: 28 }} testID={testID} />
);
