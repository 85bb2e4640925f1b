/**
 * What narrows the search that a credited name links to. The web store writes such links as `/s/"The Name"?key`, with
 * "+" for blanks; any other address has no key.
 */
export function searchKeyIn(address?: string) {
  try {
    const [, search = ''] = decodeURI((address ?? '').replaceAll('+', '%20')).split('/"');
    return search.split('"?')[1] ?? '';
  } catch {
    return '';
  }
}
