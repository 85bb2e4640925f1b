import type { ReactTestInstance } from 'react-test-renderer';

/** What a phone says of something pressable: its own name, or else those of all within it, from first to last. */
export function heardAt({ props, children }: ReactTestInstance): string {
  if (props['aria-hidden']) return '';
  if (props.accessibilityLabel) return props.accessibilityLabel;
  const parts = children.map((child) => (typeof child === 'string' ? child : heardAt(child)));
  const isText = children.some((child) => typeof child === 'string');
  return parts.filter(Boolean).join(isText ? '' : ', ');
}
