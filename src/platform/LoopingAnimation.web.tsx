import lottie from 'lottie-web/build/player/lottie_light';
import { type CSSProperties, useEffect, useRef } from 'react';

export function LoopingAnimation({ animation }: { animation: object }) {
  const container = useRef<HTMLDivElement>(null);
  useEffect(() => {
    if (!container.current) return;
    const player = lottie.loadAnimation({
      container: container.current,
      animationData: animation,
      rendererSettings: { preserveAspectRatio: 'xMidYMid slice' },
    });
    return () => player.destroy();
  }, [animation]);
  return <div ref={container} aria-hidden style={fill} />;
}

const fill: CSSProperties = { position: 'absolute', inset: 0 };
