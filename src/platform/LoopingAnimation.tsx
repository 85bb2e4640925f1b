import LottieView, { type AnimationObject } from 'lottie-react-native';
import { StyleSheet } from 'react-native';

/** Plays a Lottie document over and over, as large as its parent and cropped like a picture that covers it. */
export const LoopingAnimation = ({ animation }: { animation: object }) => (
  <LottieView source={animation as AnimationObject} autoPlay loop resizeMode="cover" style={StyleSheet.absoluteFill} />
);
