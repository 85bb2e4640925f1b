import { axiosContent } from '#/core/http/clients';
import { getSeprator } from '#/core/links/links';
import { logDanger } from '#/core/log/console';

/** The address with the present time in its query, so that no cache answers. */
export function getURIWithTimestampCacheBuster(address?: string | null) {
  if (!address) return '';
  return `${address}${address.endsWith('?') ? '' : getSeprator(address)}t=${Date.now()}`;
}

/** The piece of HTML at an address, or else the one given. Empty where nothing can be had. */
export async function CQContentLoader({ url, raw }: { url: string; raw?: string | null }) {
  return url ? fetchContentFromURL(url) : (raw ?? '');
}

async function fetchContentFromURL(address: string) {
  try {
    const { data } = await axiosContent.get<string>(address, { responseType: 'text' });
    return data;
  } catch (error) {
    logDanger(`Error: ${error}`);
    return '';
  }
}
