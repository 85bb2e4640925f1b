/**
 * Tells the app how high a document is, once its pictures stand, and again whenever its content changes. Runs in the
 * document.
 */
export const HEIGHT_SCRIPT = `
(() => {
  const app = window.ReactNativeWebView;
  if (!app) return;
  const tell = (message) => app.postMessage(JSON.stringify(message));
  const root = document.documentElement;
  const { body } = document;

  const settled = (image) =>
    image.complete ||
    new Promise((resolve) => {
      image.addEventListener('load', resolve);
      image.addEventListener('error', resolve);
    });

  const tellHeight = (...heights) =>
    tell({ state: 'Sending Content Height Message', contentHeight: Math.max(...heights) });

  async function measure() {
    for (const image of document.images) {
      if (image.dataset.resolvesrc) image.src = image.dataset.resolvesrc;
      image.loading = 'eager';
    }
    await Promise.all([...document.images].map(settled));
    tellHeight(body.scrollHeight, body.offsetHeight, root.clientHeight, root.scrollHeight, root.offsetHeight);
    followChanges();
  }

  // The window grows with the content. What grows only because the window did would go on for ever.
  function followChanges() {
    let isFollowing = false;
    let width = window.innerWidth;
    window.addEventListener('resize', () => {
      isFollowing = window.innerWidth === width;
      width = window.innerWidth;
      setTimeout(() => { isFollowing = false; });
    });
    new ResizeObserver(() => {
      if (!isFollowing) tellHeight(body.scrollHeight, body.offsetHeight, root.offsetHeight);
    }).observe(body);
  }

  document.addEventListener('DOMContentLoaded', () => {
    tell({ state: 'DOMContentLoaded' });
    measure().catch((error) => tell({ state: 'Error in Promise Chain', error: String(error) }));
  });
})();
`;
