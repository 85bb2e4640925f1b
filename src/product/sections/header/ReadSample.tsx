/*
 * Shows a button that opens a web view on the given address and reports the view to analytics. One
 * piece of state ties them together: the button sets it, and the web view can clear it again.
 */
import { useState } from 'react';
import type { BookModel } from '#/catalog/bookModel';
import type { ReviewsByEan } from '#/catalog/reviews/productReviews';
import { ModalWebView } from '#/content/ModalWebView';
import { addEvent } from '#/core/analytics/addEvent';
import { LL_READ_SAMPLE_VIEWED } from '#/core/analytics/events';
import { Button } from '#/ui/buttons/Button';

type ReadSampleProps = { url?: string; product?: BookModel; reviews?: ReviewsByEan };

/** Opens the first pages of a book over the screen. No screen offers it at present. @public */
export function ReadSample({ url = '', product, reviews }: ReadSampleProps) {
  const [isOpen, setIsOpen] = useState(false);

  function open() {
    setIsOpen(true);
    // The sample is already open by now, so a missing product or missing reviews cost only the
    // event.
    if (!product || !reviews) return;
    // A product without an entry in `reviews` is reported with 0 stars.
    addEvent(LL_READ_SAMPLE_VIEWED, {
      productFormat: product.parentFormat,
      productTitle: product.name,
      productId: product.ean,
      starRating: reviews[product.ean]?.ratings ?? 0,
    });
  }

  return (
    <>
      <Button linkGreen onPress={open} variant="outlined">
        Read Sample
      </Button>
      <ModalWebView
        modalWebview={isOpen}
        onClose={() => setIsOpen(false)}
        setModalWebview={setIsOpen}
        webviewUrl={url}
      />
    </>
  );
}
