import { type RefObject, useEffect } from 'react';
import type { ViewInstance } from 'react-native';

/** A browser's screen reader asks every dialog for its name: without one of its own, a sheet has that of its heading. */
export function useSheetName(content: RefObject<ViewInstance | null>, name?: string) {
  // After every drawing: the sheet may have turned to another page.
  useEffect(() => {
    if (name) return;
    const dialog = (content.current as unknown as HTMLElement | null)?.closest('[aria-modal]');
    const heading = dialog?.querySelector('[role=heading], h1, h2, h3')?.textContent;
    if (heading) dialog.setAttribute('aria-label', heading);
  });
}
