import type { StyleProp, TextStyle } from 'react-native';
import { openURLDeepLink } from '#/core/links/links';
import { splitAtFirstLink } from './firstLink';
import { Text } from './Text';

/** A server's message as plain text, its first link pressable. Stands inside a `Text`. */
export function FirstLinkText({ children, linkStyle }: { children: string; linkStyle: StyleProp<TextStyle> }) {
  const { before, link, after } = splitAtFirstLink(children);
  return (
    <>
      {before}
      {link && (
        <Text accessibilityRole="link" onPress={() => openURLDeepLink(link.address)} style={linkStyle}>
          {link.text}
        </Text>
      )}
      {after}
    </>
  );
}
