// Tells the window around this page what happens here. A script can't be put into a page of another origin, so where
// the app runs in a browser the pages speak up by themselves. Each message is JSON text:
//   {"page": "loaded", "title": "…", "address": "…"}   once the page stands
//   {"page": "link", "address": "…"}                   a link was pressed; the page itself stays where it is
//   {"optanon": true} or {"optanon": false}            the answer to the cookie banner
const isFramed = window.parent !== window;
const tell = (message) => window.parent.postMessage(JSON.stringify(message), '*');

const ANSWER_KEY = 'hasAnsweredCookieBanner';
const banner = document.getElementById('cookie-banner');
const answer = new URLSearchParams(window.location.search);
const isAnswered = answer.has('acceptCookies') || answer.has('rejectCookies') || localStorage.getItem(ANSWER_KEY);
if (banner && !isAnswered) banner.hidden = false;

function answerBanner(accepted) {
  banner.hidden = true;
  localStorage.setItem(ANSWER_KEY, 'yes');
  if (isFramed) tell({ optanon: accepted });
}
document.getElementById('accept-cookies')?.addEventListener('click', () => answerBanner(true));
document.getElementById('reject-cookies')?.addEventListener('click', () => answerBanner(false));

if (isFramed) {
  for (const id of ['header', 'footer']) document.getElementById(id)?.remove();
  document.addEventListener('click', (event) => {
    const link = event.target.closest?.('a[href]');
    if (!link) return;
    event.preventDefault();
    tell({ page: 'link', address: link.href });
  });
  window.addEventListener('load', () => tell({ page: 'loaded', title: document.title, address: window.location.href }));
}
