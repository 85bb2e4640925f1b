import { theme } from '#/ui/theme/theme';

/** A card's colour as the server writes it, with or without "#". One that can't be read gives way to a dark blue. */
export function cardColor(text = '') {
  const [, digits] = /^#?([\da-f]{6}|[\da-f]{3})$/i.exec(text.trim()) ?? [];
  const color = digits ? `#${digits.toLowerCase()}` : theme.palette.darkBlue;
  return { color, isWhite: /^#(fff){1,2}$/.test(color) };
}
