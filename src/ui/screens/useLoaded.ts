import { useEffect, useEffectEvent, useState } from 'react';
import { answerOf, begin, end, type Load, notLoaded } from '#/core/load';
import { useReturns } from './useUpToDate';

/**
 * What a screen loads for itself about `key`, and a way to ask again. Nothing about a former key shows, and nothing of
 * another screen. After a long absence it is loaded anew behind what stands there. Whoever has changed it calls `renew`:
 * should that fail, `data` is null.
 */
export function useLoaded<Data>(
  key: string,
  load: (key: string) => Promise<Data | null>,
): Load<Data> & { retry(): void; renew(): void } {
  const [loaded, setLoaded] = useState<{ key: string; load: Load<Data> }>({ key, load: notLoaded });
  const [attempt, setAttempt] = useState(0);
  const returns = useReturns();
  const start = useEffectEvent(load);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt and each return loads anew
  useEffect(() => {
    let isWanted = true;
    answerOf(() => start(key)).then((data) => {
      if (isWanted) setLoaded((former) => ({ key, load: end(former.key === key ? former.load : notLoaded, data) }));
    });
    return () => {
      isWanted = false;
    };
  }, [key, attempt, returns]);

  function loadAnew(more?: Pick<Load<Data>, 'isOutdated'>) {
    setLoaded((former) => ({ ...former, load: { ...begin(former.load), ...more } }));
    setAttempt(attempt + 1);
  }
  return {
    ...(loaded.key === key ? loaded.load : notLoaded),
    retry: () => loadAnew(),
    renew: () => loadAnew({ isOutdated: true }),
  };
}
