/*
 * Lays out the explanatory texts of lexileTexts in a sheet: two blocks of paragraphs, then a
 * bulleted list of codes. The parent owns the open state and changes it through onDismiss.
 * Paragraphs are searched for the site's name, which turns into a link that opens a web view.
 */
import { StyleSheet, View } from 'react-native';
import { WebRoutes } from '#/core/links/webRoutes';
import { Params, Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { ModalControl } from '#/ui/overlays/ModalControl';
import { SheetTitle } from '#/ui/overlays/SheetTitle';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { blackDot, lexileCode, lexileCodes, lexileMeasure, lexileSite } from './lexileTexts';

/** Explains how the difficulty of texts is measured. */
export function LexileSheet({ isOpen, onDismiss }: { isOpen: boolean; onDismiss: () => void }) {
  // Titles, paragraphs and codes serve as their own React keys, so no text may occur twice within
  // its list. Each bullet has a Text of its own, which keeps the wrapped lines of a code clear of
  // the dot.
  return (
    <ModalControl fullContent header={<SheetTitle text="Lexile Measures" />} isOpen={isOpen} onDismiss={onDismiss}>
      <View style={styles.content}>
        {[lexileMeasure, lexileCode].map(({ title, paragraphs }) => (
          <View key={title} style={styles.block}>
            <Title>{title}</Title>
            {paragraphs.map((paragraph) => (
              <Paragraph key={paragraph}>{paragraph}</Paragraph>
            ))}
          </View>
        ))}
        <View style={styles.block}>
          <Title>{lexileCodes.title}</Title>
          {lexileCodes.codes.map((code) => (
            <View key={code} style={styles.code}>
              <Text style={styles.text}>{blackDot}</Text>
              <Text style={[styles.text, styles.fill]}>{code}</Text>
            </View>
          ))}
        </View>
      </View>
    </ModalControl>
  );
}

const Title = ({ children }: { children: string }) => (
  <Text headingLevel={2} style={styles.title}>
    {children}
  </Text>
);

/** A paragraph that names the site links to it. */
function Paragraph({ children }: { children: string }) {
  // "visit NAME." splits into "visit " and ".", with the link drawn between them. Without the name
  // there is one part and `after` is undefined. A paragraph that ends in the name gives an empty
  // `after`, so the test below must be against undefined and not for truthiness. The name may
  // occur only once, as a third part would be dropped.
  const [before, after] = children.split(lexileSite);
  return (
    <Text style={styles.text}>
      {before}
      {after !== undefined && (
        <Text accessibilityRole="link" onPress={openSite} style={styles.link}>
          {lexileSite}
        </Text>
      )}
      {after}
    </Text>
  );
}

/**
 * The target comes from WebRoutes; the site's name in the text is only the label, so changing one
 * doesn't change the other.
 */
const openSite = () => navigate(Routes.WEBVIEW__WITH_SESSION, { [Params.WEB_ROUTE]: WebRoutes.LEXILE_WEBSITE });

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  content: { gap: spacing(3), paddingVertical: spacing(2) },
  block: { gap: spacing(1) },
  title: { ...typography.subTitle1, color: palette.grey1 },
  text: { ...typography.body2, lineHeight: 20, color: palette.grey1 },
  code: { flexDirection: 'row', gap: spacing(1) },
  fill: { flex: 1 },
  link: { color: palette.linkGreen },
});
