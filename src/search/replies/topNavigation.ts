import type { Awaiter } from '#/core/gateway/awaiter';
import { commerceGet } from '#/core/gateway/commerceGet';
import { readList } from '#/core/http/records';

export const TOP_NAV_DETAILS = '/global/getTopNavDetails';

/** A department of the shop. `url` leads to its page on the site, `iconUrl` is the path of an SVG on the content host. */
export type TopNavItem = { name: string; url: string; iconUrl: string };

type TopNavDetails = {
  topNavContent?: { contents?: { storeFrontTitle?: string; linkUrl?: string; imageUrl?: string }[] }[];
};

export const fetchBrowseTopNavDetails = (awaitedBy?: Awaiter) =>
  commerceGet<{ topNavDetails: TopNavDetails }>(TOP_NAV_DETAILS, {}, { awaitedBy });

export const normalizeBrowseTopNavDetailsResponseData = ({ topNavContent }: TopNavDetails): TopNavItem[] =>
  readList(topNavContent, ({ contents = [] }) => {
    const [department] = contents;
    if (!department?.storeFrontTitle || !department.linkUrl) return undefined;
    return { name: department.storeFrontTitle, url: department.linkUrl, iconUrl: department.imageUrl ?? '' };
  });
