import { useEffect, useEffectEvent, useState } from 'react';

/**
 * What a screen loads for itself about `key`: undefined while it is on its way, null when it can't be had, and a way to ask
 * again. Nothing about a former key shows, and nothing of another screen.
 */
export function useLoaded<Data>(key: string, load: (key: string) => Promise<Data | null>) {
  const [loaded, setLoaded] = useState<{ key: string; data: Data | null }>();
  const [attempt, setAttempt] = useState(0);
  const start = useEffectEvent(load);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt loads anew
  useEffect(() => {
    let isWanted = true;
    start(key)
      .catch(() => null)
      .then((data) => {
        if (isWanted) setLoaded({ key, data });
      });
    return () => {
      isWanted = false;
    };
  }, [key, attempt]);

  function retry() {
    setLoaded(undefined);
    setAttempt(attempt + 1);
  }
  return { data: loaded?.key === key ? loaded.data : undefined, retry };
}
