/**
 * A browser tells of a page that another one covers that everything on it has no size any more. Long lists would believe
 * that and lose the customer's place, so what isn't displayed is left as it was, like on a phone.
 */
export function keepLayoutOfCoveredPages() {
  const isDisplayed = ({ target }: ResizeObserverEntry) => target.getClientRects().length > 0;
  window.ResizeObserver = class extends window.ResizeObserver {
    constructor(callback: ResizeObserverCallback) {
      super((entries, observer) => {
        const displayed = entries.filter(isDisplayed);
        if (displayed.length > 0) callback(displayed, observer);
      });
    }
  };
}
