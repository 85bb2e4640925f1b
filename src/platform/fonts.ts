/** Phone builds carry the fonts inside. */
export function loadFonts() {}
