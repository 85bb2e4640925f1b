/** A number without the signs that stand between its digits. */
export const digitsIn = (text = '') => text.replace(/\D/g, '');

/** The zeros of the scripts whose digits a phone's keyboard may write, from Arabic to Adlam. The other nine follow each. */
const ZEROS = [
  0x0660, 0x06f0, 0x07c0, 0x0966, 0x09e6, 0x0a66, 0x0ae6, 0x0b66, 0x0be6, 0x0c66, 0x0ce6, 0x0d66, 0x0e50, 0x0ed0,
  0x0f20, 0x1040, 0x17e0, 0x1810, 0x1c50, 0xabf0, 0xff10, 0x10d30, 0x11136, 0x1e950,
];

/** A number in whatever script, written with 0 to 9, and with the signs between them that belong to these. */
export const withPlainDigits = (text: string) =>
  text
    .replace(/[\u0660-\u{1e959}]/gu, (sign) => {
      const code = sign.codePointAt(0) ?? 0;
      const zero = ZEROS.find((first) => code >= first && code <= first + 9);
      return zero === undefined ? sign : String(code - zero);
    })
    .replace(/\u066b/g, '.')
    .replace(/\u066c/g, ',');
