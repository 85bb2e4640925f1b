import { decodeCharacterReferences } from './characterReferences';

export type MarkupElement = {
  /** In lower case. */
  tag: string;
  attributes: Record<string, string>;
  children: MarkupNode[];
  /** It has an end tag. */
  isClosed: boolean;
};
/** A text, its character references decoded, or an element. */
export type MarkupNode = string | MarkupElement;

/** What readers never see: comments, code and declarations. */
const HIDDEN = /<!--[\s\S]*?(?:-->|$)|<(script|style)\b[\s\S]*?(?:<\/\1\s*>|$)|<[!?][^>]*>/gi;
const TAG = /<(\/?)([a-z][\w:-]*)((?:[^"'<>]|"[^"]*"|'[^']*')*)>/gi;
const ATTRIBUTE = /([\w:-]+)\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"']+))/g;
const WITHOUT_CONTENT = new Set(['br', 'hr', 'img', 'input', 'link', 'meta', 'wbr']);
/** They end where the next one begins. */
const ENDED_BY_NEXT = new Set(['p', 'li']);

/** Reads HTML the way servers write it: a missing end tag or a stray one does no harm. */
export function parseMarkup(markup: string): MarkupNode[] {
  const visible = markup.replace(HIDDEN, '');
  const root = newElement('');
  const path = [root];
  const innermost = () => path.at(-1) ?? root;
  const addText = (start: number, end?: number) => {
    const text = visible.slice(start, end);
    if (text) innermost().children.push(decodeCharacterReferences(text));
  };
  let textStart = 0;

  for (const { 0: piece, 1: slash, 2: name = '', 3: attributes = '', index } of visible.matchAll(TAG)) {
    addText(textStart, index);
    textStart = index + piece.length;

    const tag = name.toLowerCase();
    if (slash) {
      const start = path.findLastIndex((element) => element.tag === tag);
      const [ended] = start > 0 ? path.splice(start) : [];
      if (ended) ended.isClosed = true;
    } else {
      if (ENDED_BY_NEXT.has(tag) && innermost().tag === tag) path.pop();
      const element = newElement(tag, attributes);
      innermost().children.push(element);
      if (!WITHOUT_CONTENT.has(tag)) path.push(element);
    }
  }
  addText(textStart);
  return root.children;
}

const newElement = (tag: string, attributes = ''): MarkupElement => ({
  tag,
  attributes: Object.fromEntries(
    Array.from(attributes.matchAll(ATTRIBUTE), ([, name = '', ...values]) => [
      name.toLowerCase(),
      decodeCharacterReferences(values.find((value) => value !== undefined) ?? ''),
    ]),
  ),
  children: [],
  isClosed: false,
});

/** All text of a piece of markup. */
export const textOf = (nodes: MarkupNode[]): string =>
  nodes.map((node) => (typeof node === 'string' ? node : textOf(node.children))).join('');
