import { getURIWithTimestampCacheBuster } from '#/content/cqLoader';
import { deployment } from '#/core/config/config';
import { getDeploymentCategory } from '#/core/config/versionInfo';
import { axiosContent } from '#/core/http/clients';
import { logDanger } from '#/core/log/console';
import type { TopNavItem } from '#/search/replies/topNavigation';

/** The categories that customers like best, under a heading of the editors' choice. */
export type Highlights = { title: string; categories: TopNavItem[] };

type HighlightsDocument = {
  title?: string;
  'content-node'?: {
    'customer-favorites-par'?: Record<string, { title?: string; url?: string; fileReference?: string }>;
  };
};

const isTestDeployment = getDeploymentCategory() === 'QA';
const contentHost = isTestDeployment ? deployment.testContentHostUrl : deployment.contentHostUrl;

const HIGHLIGHTS = getURIWithTimestampCacheBuster(
  `${contentHost}/content/ccr/zarer/customer-favorites/2022/1/highlights.caas.json`,
);

/** The address of an icon that may be given by its path on the content host. */
export const iconAddress = (icon: string) => (/^http/i.test(icon) ? icon : contentHost + icon);

/** Null when they can't be had. */
export async function fetchHighlights(): Promise<Highlights | null> {
  try {
    const { data } = await axiosContent.get<HighlightsDocument>(HIGHLIGHTS);
    return data.title ? { title: data.title, categories: categoriesIn(data) } : null;
  } catch (error) {
    logDanger(`failed to get highlights json with error: ${error}`);
    return null;
  }
}

const categoriesIn = (document: HighlightsDocument): TopNavItem[] =>
  Object.values(document['content-node']?.['customer-favorites-par'] ?? {}).flatMap(
    ({ title = '', url, fileReference = '' }) => (url ? { name: title, url, iconUrl: fileReference } : []),
  );
