/*
 * Checks that the digits of several scripts come out as 0 to 9, Arabic separators as comma and
 * point, and that other characters stay unchanged.
 */
import { withPlainDigits } from './digits';

test.each([
  ['Arabic', '٠١٢٣٤٥٦٧٨٩', '0123456789'],
  ['Persian', '۰۱۲۳۴۵۶۷۸۹', '0123456789'],
  ['Hindi', '०१२३४५६७८९', '0123456789'],
  ['Thai', '๐๑๒๓๔๕๖๗๘๙', '0123456789'],
  ['Japanese', '０１２３４５６７８９', '0123456789'],
  ['Fulah', '𞥐𞥑𞥒𞥓𞥔𞥕𞥖𞥗𞥘𞥙', '0123456789'],
  ['an amount in Arabic', '١٬٢٣٤٫٥٠', '1,234.50'],
  ['our own', '4111 1111', '4111 1111'],
  ['a postal code in', 'K1A ٠B١', 'K1A 0B1'],
])('%s digits', (_, text, plain) => expect(withPlainDigits(text)).toBe(plain));
