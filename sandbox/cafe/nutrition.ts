import { encode } from 'html-entities';
import { addonGroups, categories } from './menu';
import { type PdfText, pdf } from './pdf';

export const NUTRITION_PATH = '/content/dam/qfcafe/2022/Cafe_Full_Nutrition.pdf';

const TITLE = 'Quillfield Café: Nutrition Facts';
const INTRODUCTION = 'Calories as served, without options.';

const sections = [
  ...categories.map(({ name, items }) => ({ name, entries: items })),
  ...addonGroups.map(({ name, addons }) => ({ name: `Options: ${name}`, entries: addons })),
];

/** What the café serves and how much of it is in there, on one card. */
export function nutritionPdf() {
  const texts: PdfText[] = [{ text: TITLE, x: 32, y: 52, size: 18, isBold: true }];
  texts.push({ text: INTRODUCTION, x: 32, y: 74, size: 12 });
  let y = 80;
  for (const { name, entries } of sections) {
    y += 26;
    texts.push({ text: name, x: 32, y, size: 14, isBold: true });
    for (const entry of entries) {
      y += 18;
      texts.push({ text: entry.name, x: 32, y, size: 12 }, { text: `${entry.calories} cal`, x: 310, y, size: 12 });
    }
  }
  return pdf(texts);
}

/** The same as pages for phones that can't show the file. */
export const nutritionPage = () => `<h1>${encode(TITLE)}</h1>
<p>${INTRODUCTION}</p>
${sections.map(sectionOf).join('\n')}`;

const sectionOf = ({ name, entries }: (typeof sections)[number]) => `<h2>${name}</h2>
<table>${entries.map((entry) => `<tr><td>${entry.name}</td><td>${entry.calories} cal</td></tr>`).join('')}</table>`;
