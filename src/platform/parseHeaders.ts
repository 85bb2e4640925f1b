/** The headers of a reply by their names, from the text in which a request gives them. */
export const parseHeaders = (text: string | null): Record<string, string> =>
  Object.fromEntries((text ?? '').split('\r\n').flatMap((line) => (line ? [line.split(/: (.*)/, 2)] : [])));
