import { collectionPage } from '../catalogue/addresses';

/** A page with nothing of the shop's around it. */
export const plainPage = (title: string, content: string) => `<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<link rel="icon" href="data:,">
<link rel="stylesheet" href="/assets/site.css">
</head>
<body>
${content}
<script src="/assets/bridge.js"></script>
</body>
</html>`;

/** Around a page's own content: the site's header and footer, and the banner that asks about cookies. */
export const framed = (title: string, content: string) =>
  plainPage(
    title,
    `<header id="header">
<a class="name" href="/">Quillfield</a>
<a href="${collectionPage('Staff Picks')}">Staff Picks</a>
<a href="/b/gift-cards/_/N-8rg">Gift Cards</a>
<a href="/membership/">Membership</a>
</header>
<main>
${content}
</main>
<footer id="footer">
<p>A bookshop with a café in most of its stores, and in its app.</p>
<a href="/h/help/about/terms-of-use">Terms of Use</a>
<a href="/h/help/privacy-policy">Privacy</a>
<a href="/h/help/cookie-policy">Cookies</a>
</footer>
<aside id="cookie-banner" hidden>
<p>We use cookies to keep your cart together and, if you agree, to learn which books to put in the window.</p>
<div><button class="button" id="accept-cookies">Accept all</button>
<button class="button quiet" id="reject-cookies">Only what’s needed</button></div>
</aside>`,
  );
