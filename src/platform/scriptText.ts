/** A text as it may stand in a script, also in one that stands in a page: nothing in it can end the text. */
export const scriptText = (text: string) =>
  JSON.stringify(text).replace(/[<\u2028\u2029]/g, (sign) => `\\u${sign.charCodeAt(0).toString(16).padStart(4, '0')}`);
