/** Lines on the icons' grid of 24 x 24, for what the Lucide set lacks. */
export const barcode = '<path d="M3 5.5v13M6 5.5v13M10 5.5v13M13 5.5v13M17.5 5.5v13M21 5.5v13"/>';

export const giftCard =
  '<rect x="2" y="8" width="20" height="13" rx="2"/><path d="M8.5 8v13M2 13h20M8.5 8C7.7 4.8 5.2 2.6 3.9 3.8S4.7 8 8.5 8ZM8.5 8c.8-3.2 3.3-5.4 4.6-4.2S12.3 8 8.5 8Z"/>';

export const toteBag =
  '<path d="M4.5 9h15l1 11a1.5 1.5 0 0 1-1.5 1.6H5A1.5 1.5 0 0 1 3.5 20Z"/><path d="M8.5 12V6.5a3.5 3.5 0 0 1 7 0V12"/>';

export const eReader = '<rect x="4.5" y="2.5" width="15" height="19" rx="2.5"/><path d="M8 7h8M8 10.5h8M8 14h4.5"/>';

export const phoneWithWarning =
  '<path d="M16 9V4a2 2 0 0 0-2-2H6a2 2 0 0 0-2 2v16a2 2 0 0 0 2 2h8M9.5 18h1M20 12v5.5M20 21.5v0"/>';

/** An arrow that drops into the cart. */
export const moveToCart =
  '<path d="M2.05 2.05h2l2.66 12.42a2 2 0 0 0 2 1.58h9.78a2 2 0 0 0 1.95-1.57l1.65-7.43h-3.2M5.12 7.05h2.4M13.5 2v9.3M10.5 8.5l3 3 3-3"/><circle cx="8" cy="21" r="1"/><circle cx="19" cy="21" r="1"/>';
