import { useAnnouncement } from '#/ui/screens/useAnnouncement';
import { Text, type TextProps } from './Text';

/** A text that comes by itself: a screen reader says it at once, and again whenever it changes. */
export function SpokenText(props: TextProps & { children: string }) {
  useAnnouncement(props.children);
  return <Text {...props} />;
}
