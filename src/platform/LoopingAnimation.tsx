import LottieView, { type AnimationObject } from 'lottie-react-native';
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';

export type LoopingAnimationProps = { animation: object; isPlaying: boolean };

/** Plays a Lottie document over and over, as large as its parent and cropped like a picture that covers it. */
export function LoopingAnimation({ animation, isPlaying }: LoopingAnimationProps) {
  const player = useRef<LottieView>(null);
  useEffect(() => {
    if (isPlaying) player.current?.play();
    else player.current?.pause();
  }, [isPlaying]);
  return (
    <LottieView
      loop
      ref={player}
      resizeMode="cover"
      source={animation as AnimationObject}
      style={StyleSheet.absoluteFill}
    />
  );
}
