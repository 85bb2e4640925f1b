import { deployment } from '#/core/config/config';
import { WebRoutes } from '#/core/links/webRoutes';
import { getURIWithTimestampCacheBuster } from './cqLoader';
import { HEIGHT_SCRIPT } from './heightScript';

/** A piece of managed content: an address on the content host or, without one, the markup itself. */
export type CQContentSource = {
  source?: string | null;
  markdown?: string | null;
  /** Markup for the head of the document. */
  stylesheet?: string | null;
};

export type CQDocumentOptions = {
  /** Addresses of a stylesheet and a script that belong to the content. */
  cssLink?: string | null;
  jsLink?: string | null;
  /** Side margins of embedded blocks. */
  leftMargin?: number;
  rightMargin?: number;
  /** Leaves out the site's own stylesheet. */
  isNoResponsiveCss?: boolean;
};

const SITE_STYLES = `${WebRoutes.WEB_BASE}/static/redesign/release/css/qf-responsive.min.css`;
const APP_STYLES = `${deployment.contentHostUrl}/etc/designs/ccr/static/html/css/qfappcq.css`;

/** The document that shows a piece of content in the site's look, and that tells its height. */
export function CQContentTemplate(content: string, stylesheet: string, options: CQDocumentOptions) {
  const { cssLink, jsLink, leftMargin = 0, rightMargin = 0, isNoResponsiveCss } = options;
  return `<!doctype html>
<html>
<head>
<meta http-equiv="Content-Type" content="text/html; charset=utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
${getStylesheetLinkTag(isNoResponsiveCss ? '' : SITE_STYLES)}
${getStylesheetLinkTag(APP_STYLES)}
${getStylesheetLinkTag(cssLink)}
${getScriptTag(jsLink)}
${stylesheet}
<style>
body { padding-top: 0; padding-left: 0; padding-right: 0; margin-bottom: 0; }
.html-embed-container { margin-right: ${rightMargin}px; margin-left: ${leftMargin}px; margin-bottom: 0; }
.cq-container { margin: 0; padding: 0; }
</style>
</head>
<body class="qfcom-responsive qfappcq">
<div class="cq-container">${content}</div>
<script>${HEIGHT_SCRIPT}</script>
</body>
</html>`;
}

const getStylesheetLinkTag = (address?: string | null) =>
  address ? `<link rel="stylesheet" href="${attributeText(getURIWithTimestampCacheBuster(address))}">` : '';

const getScriptTag = (address?: string | null) =>
  address ? `<script src="${attributeText(getURIWithTimestampCacheBuster(address))}"></script>` : '';

const attributeText = (text: string) => text.replaceAll('&', '&amp;').replaceAll('"', '&quot;');
