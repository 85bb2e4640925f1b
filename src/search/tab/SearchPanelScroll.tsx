import type { PropsWithChildren } from 'react';
import { useKeyboardHeight } from '#/platform/keyboardHeight';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';

/** Scrolls what stands below a search field. Its end comes above the keyboard, which may have been there before it. */
export const SearchPanelScroll = ({ children }: PropsWithChildren) => (
  <ScrollContainer
    autoScroll={false}
    contentContainerStyle={{ paddingBottom: useKeyboardHeight() ?? 0 }}
    withoutVerticalPadding
  >
    {children}
  </ScrollContainer>
);
