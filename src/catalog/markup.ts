import { logDanger } from '#/core/log/console';
import { type MarkupElement, type MarkupNode, parseMarkup, textOf } from '#/core/text/markup';

const isElement = (node: MarkupNode): node is MarkupElement => typeof node !== 'string';

/**
 * The plain text of the first element of that name: its own words or, when it has none, those of the elements in it. Of
 * several side by side it is the first that holds words only.
 */
export function getElementContent(markup: string, elementName: string): string | undefined {
  const found = firstOfName(elementName.toLowerCase(), parseMarkup(markup));
  const element = found.length > 1 ? found.find(({ children }) => !children.some(isElement)) : found[0];
  if (!element) return undefined;
  if (!element.isClosed) {
    logDanger(`failed to get h1 from string with error: <${elementName}> has no end`);
    return undefined;
  }
  const ownWords = textOf(element.children.filter((node) => !isElement(node))).trim();
  return ownWords || textOf(element.children).trim() || undefined;
}

/** The first element with its neighbours of the same name. */
function firstOfName(name: string, nodes: MarkupNode[]): MarkupElement[] {
  const elements = nodes.filter(isElement);
  const found = elements.filter(({ tag }) => tag === name);
  for (let next = 0; found.length === 0 && next < elements.length; next++) {
    found.push(...firstOfName(name, elements[next]?.children ?? []));
  }
  return found;
}
