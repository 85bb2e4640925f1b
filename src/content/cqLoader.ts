import axios from 'axios';
import { config } from '#/core/config/config';
import { userAgent } from '#/core/http/clients';
import { getSeprator } from '#/core/links/links';
import { logDanger } from '#/core/log/console';
import { forbiddenHeaders } from '#/platform/forbiddenHeaders';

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
    const headers = forbiddenHeaders.includes('User-Agent') ? {} : userAgent();
    const timeout = config.api.requestTimeoutMs;
    const { data } = await axios.get<string>(address, { headers, responseType: 'text', timeout });
    return data;
  } catch (error) {
    logDanger(`Error: ${error}`);
    return '';
  }
}
