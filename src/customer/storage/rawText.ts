/** The hexadecimal form of a text, two digits a character. It has room for character codes below 256 only. */
export const toRawString = (text: string) =>
  Array.from(text, (character) => character.charCodeAt(0).toString(16).padStart(2, '0')).join('');

export const isRawString = (text: string) => /^[0-9a-f]+$/.test(text);

export const fromRawString = (raw: string) =>
  raw.replace(/..?/g, (digits) => String.fromCharCode(Number.parseInt(digits, 16)));
