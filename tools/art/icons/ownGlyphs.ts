/** Lines on the icons' grid of 24 x 24, for what the Lucide set lacks. */
export const barcode = '<path d="M3 5.5v13M6 5.5v13M10 5.5v13M13 5.5v13M17.5 5.5v13M21 5.5v13"/>';

export const giftCard =
  '<rect x="2" y="5" width="20" height="14" rx="2"/><path d="M8 5v14M2 12h20M8 12C4.4 12 3.6 8.4 5.6 7.7 7.2 7.1 8 9.5 8 12ZM8 12c3.6 0 4.4-3.6 2.4-4.3C8.8 7.1 8 9.5 8 12Z"/>';

export const toteBag =
  '<path d="M4.5 9h15l1 11a1.5 1.5 0 0 1-1.5 1.6H5A1.5 1.5 0 0 1 3.5 20Z"/><path d="M8.5 12V6.5a3.5 3.5 0 0 1 7 0V12"/>';

export const eReader = '<rect x="4.5" y="2.5" width="15" height="19" rx="2.5"/><path d="M8 7h8M8 10.5h8M8 14h4.5"/>';

export const phoneWithWarning =
  '<path d="M17 10.5V4a2 2 0 0 0-2-2H7a2 2 0 0 0-2 2v16a2 2 0 0 0 2 2h4"/><path d="m17.5 13.5 5 8.5h-10ZM17.5 17v1.5M17.5 20.2v0"/>';

export const phoneWithPlus =
  '<path d="M17 11V4a2 2 0 0 0-2-2H7a2 2 0 0 0-2 2v16a2 2 0 0 0 2 2h6M10.5 18h1M18 15v7M14.5 18.5h7"/>';

/** An arrow that drops into the cart. */
export const moveToCart =
  '<path d="M2.05 2.05h2l2.66 12.42a2 2 0 0 0 2 1.58h9.78a2 2 0 0 0 1.95-1.57l1.65-7.43h-3.2M5.12 7.05h3.4M13.5 2v9.3M10.5 8.5l3 3 3-3"/><circle cx="8" cy="21" r="1"/><circle cx="19" cy="21" r="1"/>';
