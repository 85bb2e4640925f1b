/*
 * Turns markup into a flat list of text blocks by walking the parsed tree once, depth first.
 * Style, link address and list depth are handed down from element to element, while the open block
 * and the waiting list marker are shared by the inner functions. Text opens a block when none is
 * open, and a block tag closes the open one both at its start and at its end.
 */
import type { TextStyle } from 'react-native';
import { type MarkupElement, type MarkupNode, parseMarkup } from '#/core/text/markup';
import { theme } from '#/ui/theme/theme';
import { bold, inlineStyle, sized } from './inlineStyle';
import { linkTarget } from './linkTarget';

/** A piece of text in one style; with an address it is a link. */
export type TextRun = { text: string; style: TextStyle; address?: string };

/** A paragraph, a heading or an entry of a list. */
type TextBlock = {
  runs: TextRun[];
  style: TextStyle;
  /** Stands before an entry of a list. */
  marker: string;
  /** In how many lists the block stands. */
  depth: number;
};

export type TagStyles = Partial<Record<string, TextStyle>>;

/**
 * Table cells are left out on purpose: the cells of a row share one block, parted by the blank
 * that addElement adds after each.
 */
const BLOCK_TAGS = new Set([
  ...['p', 'div', 'section', 'article', 'header', 'footer', 'main', 'blockquote', 'center', 'pre', 'address', 'hr'],
  ...['h1', 'h2', 'h3', 'h4', 'h5', 'h6', 'ul', 'ol', 'li', 'dl', 'dt', 'dd', 'table', 'tr'],
]);

const italic: TextStyle = { fontStyle: 'italic' };
const underlined: TextStyle = { textDecorationLine: 'underline' };
const struck: TextStyle = { textDecorationLine: 'line-through' };
/**
 * sized(18) gives a line height of 26, from 18 * 1.45 = 26.1 rounded.
 */
const largeHeading = { ...bold, ...sized(18) };
const heading = { ...bold, ...sized(16) };

const defaultStyles: TagStyles = {
  ...{ a: { color: theme.palette.linkGreen }, center: { textAlign: 'center' } },
  ...{ b: bold, strong: bold, th: bold, dt: bold },
  ...{ i: italic, em: italic, cite: italic, u: underlined, ins: underlined, s: struck, strike: struck, del: struck },
  ...{ h1: largeHeading, h2: largeHeading, h3: heading, h4: heading, h5: heading, h6: heading },
};

type Surroundings = { style: TextStyle; address?: string; depth: number };

/** Lays markup out as blocks of text, one below the other. */
export function textBlocks(markup: string, tagStyles: TagStyles = {}): TextBlock[] {
  const blocks: TextBlock[] = [];
  let block: TextBlock | undefined;
  // Waits here until the first visible text of the entry opens a block, so a paragraph inside the
  // entry still gets the marker.
  let nextMarker = '';

  function addText(text: string, { style, address, depth }: Surroundings) {
    if (!block) {
      // Blank text never opens a block, so gaps between paragraphs leave no empty ones.
      if (!text.trim()) return;
      block = { runs: [], style, marker: nextMarker, depth };
      blocks.push(block);
      nextMarker = '';
    }
    // True also for a block without runs, which drops leading blanks. After "a " the text " b" is
    // added as "b", so one blank remains across differently styled pieces.
    const isAfterSpace = /(^|\s)$/.test(block.runs.at(-1)?.text ?? '');
    const shown = isAfterSpace ? text.trimStart() : text;
    if (shown) block.runs.push({ text: shown, style, address });
  }

  function endBlock() {
    // Removes trailing line breaks and blanks. The first run has visible text, so the loop stops
    // there at the latest.
    while (block?.runs.at(-1)?.text.trim() === '') block.runs.pop();
    block = undefined;
  }

  function addElement({ tag, attributes, children }: MarkupElement, around: Surroundings) {
    if (tag === 'br') {
      block?.runs.push({ text: '\n', style: around.style });
      return;
    }
    const isBlock = BLOCK_TAGS.has(tag);
    const isList = tag === 'ul' || tag === 'ol';
    const address = tag === 'a' ? linkTarget(attributes.href) : around.address;
    // A link whose address was refused must not look like one, so it gets no tag style. Otherwise
    // the caller's style for a tag beats the default, and the element's own style attribute,
    // spread last, beats both.
    const tagStyle = tag === 'a' && !address ? undefined : { ...defaultStyles[tag], ...tagStyles[tag] };
    const inside = {
      style: { ...around.style, ...tagStyle, ...inlineStyle(attributes.style) },
      address,
      depth: around.depth + (isList ? 1 : 0),
    };

    // Text that stood before this element must not run on into it.
    if (isBlock) endBlock();
    let position = 0;
    for (const child of children) {
      if (isList && isEntry(child)) nextMarker = tag === 'ol' ? `${++position}.` : '•';
      add(child, inside);
    }
    if (isBlock) endBlock();
    else if (tag === 'td' || tag === 'th') addText(' ', inside);
  }

  function add(node: MarkupNode, around: Surroundings) {
    // The set omits the no-break space, which \s would include, so those survive.
    if (typeof node === 'string') addText(node.replace(/[ \t\r\n\f]+/g, ' '), around);
    else addElement(node, around);
  }

  for (const node of parseMarkup(markup)) add(node, { style: {}, depth: 0 });
  // Text outside block tags may still be open here, and closing it trims its end.
  endBlock();
  return blocks;
}

const isEntry = (node: MarkupNode) => typeof node !== 'string' && node.tag === 'li';
