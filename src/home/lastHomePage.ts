import { version } from '#/core/config/config';
import { keyValue } from '#/platform/keyValue';
import type { HomeCardContent } from './slots';

const STORAGE_KEY = 'LAST_HOME_PAGE';

type Kept = { version: string; results: HomeCardContent[] };

/** Lets the phone keep the home page, so that the next start has something to show at once. */
export function keepHomePage(results: HomeCardContent[]) {
  const kept: Kept = { version, results };
  keyValue.set(STORAGE_KEY, JSON.stringify(kept)).catch(() => {});
}

/** Empty when there is none. Another version of the app may have kept other records. */
export async function lastHomePage(): Promise<HomeCardContent[]> {
  try {
    const kept: Kept | null = JSON.parse((await keyValue.get(STORAGE_KEY)) ?? 'null');
    return kept?.version === version ? kept.results : [];
  } catch {
    return [];
  }
}
