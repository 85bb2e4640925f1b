/** A visible text as part of a test id: each blank becomes "_". It never raises, whatever a record has in its place. */
export const testIdOf = (text?: string | null) => String(text ?? '').replaceAll(' ', '_');
