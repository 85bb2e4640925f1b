import { config } from '#/core/config/config';
import type { Theme } from '#/ui/theme/theme';

const LINK_STYLE = 'text-decoration: none; color: #347d56';

/** A description's markup in the app's colours, with links that lead to the web store from anywhere. */
export function formatHtmlText<Markup extends string | null | undefined>(markup: Markup, { palette }: Theme) {
  if (!markup) return markup;
  const paragraphStyle = `color: ${palette.grey1}; font-size: 16px`;
  return convertHrefLink(
    markup
      .replace(/<a(?=[\s>])/gi, `<a style="${LINK_STYLE}"`)
      .replace(/<p(?=[\s>])/gi, `<p style="${paragraphStyle}"`),
  );
}

/** Gives links to paths of the web store's site its address. Links that name a site or another scheme stay. */
export const convertHrefLink = (markup: string) =>
  markup.replace(/(\shref\s*=\s*")(?![a-z][a-z\d+.-]*:|\/\/|www\.|#|")\/?/gi, `$1${config.api.atgGateway.webBaseUrl}/`);
