import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { deployment } from '#/core/config/config';
import { navigateToUrl } from '#/shell/navigation/service';
import { ModalWebView } from '#/ui/content/ModalWebView';
import { hostOf } from '#/ui/content/siteLinks';
import { MarkupText } from '#/ui/text/MarkupText';
import { theme } from '#/ui/theme/theme';
import { convertHrefLink, formatHtmlText } from './formatHtmlText';

type RowDescriptionProps = { markup: string; isOnColor?: boolean; testID: string };

/** The description of a row, with working links. */
export function RowDescription({ markup, isOnColor, testID }: RowDescriptionProps) {
  const [shownPage, setShownPage] = useState('');
  const [isPageOpen, setIsPageOpen] = useState(false);

  function openLink(address: string) {
    if (hostOf(address) !== hostOf(deployment.linkDispatchUrl)) return navigateToUrl(address);
    setShownPage(address);
    setIsPageOpen(true);
  }

  return (
    <View style={styles.description} testID={testID}>
      <MarkupText
        markup={isOnColor ? convertHrefLink(markup) : formatHtmlText(markup, theme)}
        onLinkPress={openLink}
        style={[styles.text, isOnColor && styles.white]}
        tagStyles={isOnColor ? tagStylesOnColor : undefined}
      />
      {shownPage !== '' && (
        <ModalWebView
          modalWebview={isPageOpen}
          onClose={() => setIsPageOpen(false)}
          setModalWebview={setIsPageOpen}
          webviewUrl={shownPage}
        />
      )}
    </View>
  );
}

const tagStylesOnColor = { a: { color: theme.palette.white, textDecorationLine: 'underline' } } as const;

const styles = StyleSheet.create({
  description: { marginBottom: theme.spacing(2) },
  text: { ...theme.typography.body1, lineHeight: 23 },
  white: { color: theme.palette.white },
});
