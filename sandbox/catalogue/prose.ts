const paragraphsIn = (text: string) =>
  text
    .trim()
    .split(/\n\s*\n/)
    .map((paragraph) => paragraph.trim().replace(/\s+/g, ' '));

/** Turns text written in short lines, with empty lines between its paragraphs, into HTML. */
export const prose = ([text = '']: TemplateStringsArray) =>
  paragraphsIn(text)
    .map((paragraph) => `<p>${paragraph}</p>`)
    .join('');

/** The same, as plain text. */
export const plainProse = ([text = '']: TemplateStringsArray) => paragraphsIn(text).join('\n\n');

/** The paragraphs of a text made by `prose`, without their markup. */
export const htmlToParagraphs = (html: string) =>
  html
    .split('</p>')
    .map((paragraph) => paragraph.replace(/<[^>]+>/g, ''))
    .filter(Boolean);
