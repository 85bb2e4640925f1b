import { useEffect, useEffectEvent, useState } from 'react';

/**
 * What a screen loads for itself about `key`: undefined while it is on its way, null when it can't be had. Nothing about a
 * former key shows, and nothing of another screen.
 */
export function useLoaded<Data>(key: string, load: (key: string) => Promise<Data | null>): Data | null | undefined {
  const [loaded, setLoaded] = useState<{ key: string; data: Data | null }>();
  const start = useEffectEvent(load);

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
  }, [key]);

  return loaded?.key === key ? loaded.data : undefined;
}
