/** The site names its pages by one letter: "/b/" browse, "/w/" product, "/s/" search. */

/** A site link cut down to the path that the app's requests take; a link without such a page stays as it is. */
export function urlBrowseHelper(link: string) {
  const start = link.search(/\/[a-z]\//);
  return start < 0 ? link : link.slice(start);
}

/** The words of a search link, with blanks for "+". */
export function getSearchQueryFromUrl(link: string) {
  const spaced = link.replaceAll('+', '%20');
  return decodedOrAsItStands(spaced).split('s/')[1] ?? '';
}

function decodedOrAsItStands(text: string) {
  try {
    return decodeURI(text);
  } catch {
    return text.replaceAll('%20', ' ');
  }
}
