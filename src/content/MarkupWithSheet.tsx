import { useState } from 'react';
import { hostOf } from '#/core/links/siteLinks';
import { navigateToUrl } from '#/navigation/navigateToUrl';
import { MarkupText, type MarkupTextProps } from '#/ui/text/MarkupText';
import { ModalWebView } from './ModalWebView';

type MarkupWithSheetProps = Omit<MarkupTextProps, 'onLinkPress'> & {
  /** An address of the host whose pages open in a sheet over the screen. */
  sheetSite: string;
};

/** Markup as native text. Its links lead to other screens, but for those to one host. */
export function MarkupWithSheet({ sheetSite, ...text }: MarkupWithSheetProps) {
  const [shownPage, setShownPage] = useState('');
  const [isPageOpen, setIsPageOpen] = useState(false);

  function openLink(address: string) {
    if (hostOf(address) !== hostOf(sheetSite)) return navigateToUrl(address);
    setShownPage(address);
    setIsPageOpen(true);
  }

  return (
    <>
      <MarkupText {...text} onLinkPress={openLink} />
      {shownPage !== '' && (
        <ModalWebView
          modalWebview={isPageOpen}
          onClose={() => setIsPageOpen(false)}
          setModalWebview={setIsPageOpen}
          webviewUrl={shownPage}
        />
      )}
    </>
  );
}
