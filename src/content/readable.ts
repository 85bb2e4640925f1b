import { deployment } from '#/core/config/config';
import { phoneSystem } from '#/platform/os';

/** Android's web view can't show a PDF; a page that can takes its address at the end of its own. */
export const readable = (address: string) =>
  phoneSystem === 'android' && address.endsWith('.pdf')
    ? deployment.documentViewerUrl + address.replace(/[&#+]/g, encodeURIComponent)
    : address;
