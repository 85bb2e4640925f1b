/*
 * Draws the animation with lottie-web inside a div that fills its parent. One effect makes the
 * player, and another plays or pauses it through the shared ref.
 */
import lottie, { type AnimationItem } from 'lottie-web/build/player/lottie_light';
import { type CSSProperties, useEffect, useRef } from 'react';
import type { LoopingAnimationProps } from './LoopingAnimation';

export function LoopingAnimation({ animation, isPlaying }: LoopingAnimationProps) {
  const container = useRef<HTMLDivElement>(null);
  const player = useRef<AnimationItem>(null);
  useEffect(() => {
    if (!container.current) return;
    player.current = lottie.loadAnimation({
      container: container.current,
      animationData: animation,
      autoplay: false,
      rendererSettings: { preserveAspectRatio: 'xMidYMid slice' },
    });
    return () => player.current?.destroy();
  }, [animation]);
  // Stands after the loading effect because effects run in order, so the player is there on the
  // first run.
  useEffect(() => {
    if (isPlaying) player.current?.play();
    else player.current?.pause();
  }, [isPlaying]);
  return <div ref={container} aria-hidden style={fill} />;
}

const fill: CSSProperties = { position: 'absolute', inset: 0 };
