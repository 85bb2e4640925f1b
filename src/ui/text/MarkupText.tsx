import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { openURLDeepLink } from '#/core/links/links';
import { isContactLink } from '#/core/links/siteLinks';
import { navigation } from '#/core/ports';
import { theme } from '#/ui/theme/theme';
import { type TagStyles, type TextRun, textBlocks } from './markup/textBlocks';
import { Text } from './Text';

export type MarkupTextProps = {
  /** HTML from any server. Its texts, their styles and sound links are shown, and nothing else of it. */
  markup?: string | null;
  /** The style of the whole text. */
  style?: StyleProp<TextStyle>;
  /** Styles by tag, such as `{ a: { textDecorationLine: 'underline' } }`. */
  tagStyles?: TagStyles;
  /** Opens the page of a pressed link: a web address or a path of the web store. Mail and phone links go to their apps. */
  onLinkPress?: (address: string) => void;
  testID?: string;
};

/** Markup as native text: paragraphs, headings, lists and links. */
export function MarkupText({ markup, style, tagStyles, onLinkPress, testID }: MarkupTextProps) {
  const blocks = textBlocks(markup ?? '', tagStyles);

  function open(address: string) {
    if (isContactLink(address)) openURLDeepLink(address);
    else if (onLinkPress) onLinkPress(address);
    else navigation().openLink(address);
  }

  return (
    <View style={styles.blocks} testID={testID}>
      {blocks.map((block, position) => {
        const textStyle = [styles.text, style, block.style];
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: the blocks never change places
          <View key={position} style={[styles.block, { marginLeft: Math.max(0, block.depth - 1) * 16 }]}>
            {block.marker !== '' && <Text style={[textStyle, styles.marker]}>{block.marker}</Text>}
            <Text style={[textStyle, styles.fill]}>
              {block.runs.map((run, place) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: nor do the pieces of a block
                <Run key={place} onLinkPress={open} run={run} />
              ))}
            </Text>
          </View>
        );
      })}
    </View>
  );
}

function Run({ run: { text, style, address }, onLinkPress }: { run: TextRun; onLinkPress: (address: string) => void }) {
  if (!address) return <Text style={style}>{text}</Text>;
  return (
    <Text accessibilityRole="link" onPress={() => onLinkPress(address)} style={style}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  blocks: { gap: 8 },
  block: { flexDirection: 'row' },
  text: { ...theme.typography.body2, lineHeight: 21, color: theme.palette.grey1 },
  marker: { minWidth: 24, paddingRight: 4 },
  fill: { flex: 1 },
});
