/** A visible text as part of a test id: each blank becomes "_". */
export const testIdOf = (text: string) => text.replaceAll(' ', '_');
