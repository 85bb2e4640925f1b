/**
 * Holds the sales texts of two e-readers by their product numbers and builds a piece of HTML from
 * them on request. The keys are shown as well: those of the features become headings, those of the
 * specifications the first column of a table. Both come out in the order in which they are
 * written, so moving an entry moves it on the page.
 */
type Device = { lead: string; features: Record<string, string>; specifications: Record<string, string> };

const devices: Record<string, Device> = {
  // PAGELYN Glow
  '2100000610105': {
    lead: 'Everything you need to read, and nothing that rings.',
    features: {
      'A page like paper':
        'Three hundred dots to the inch, no glare on the beach, and letters as large or small as you like them.',
      'A light that knows the hour': 'Cool at breakfast, amber at midnight. Set it yourself or let the sun decide.',
      'Buttons on both sides': 'Turn pages with either thumb, with gloves on, or without looking.',
      'Weeks on one charge': 'Half an hour a day gives you a month. A minute at the plug gives you a chapter.',
    },
    specifications: {
      Display: '6 inches, 1072 × 1448 pixels',
      Memory: '32 GB, about 15,000 books',
      Size: '4.4 × 6.3 × 0.3 inches',
      Weight: '6.1 ounces',
      Connections: 'Wi-Fi, USB-C',
      'In the box': 'PAGELYN Glow, USB-C cable, quick start guide',
    },
  },
  // PAGELYN Glow Plus
  '2100000610204': {
    lead: 'A larger page, for longer baths.',
    features: {
      'Room for whole paragraphs': 'Nearly eight inches: less turning, more reading, and maps that make sense.',
      'Fears no water': 'An hour in the tub, two yards deep if you must. Rinse it after the sea.',
      'Reads to you': 'Connect your headphones and go on where your eyes left off.',
      'Weeks on one charge': 'Six of them, with the light at half.',
    },
    specifications: {
      Display: '7.8 inches, 1404 × 1872 pixels',
      Memory: '64 GB, about 30,000 books or 400 audiobooks',
      Size: '5.6 × 7.2 × 0.3 inches',
      Weight: '8.8 ounces',
      Connections: 'Wi-Fi, Bluetooth, USB-C',
      'In the box': 'PAGELYN Glow Plus, USB-C cable, quick start guide',
    },
  },
};

/** What an e-reader can do, as HTML; an empty text for anything else. */
export function deviceSpecificationsOf(ean: string) {
  const device = devices[ean];
  // Most products have no entry, and the empty text lets a caller add the result without asking
  // first.
  if (!device) return '';
  // Titles and texts go into the markup as they stand, so an ampersand or an angle bracket in them
  // has to be written as HTML.
  const features = Object.entries(device.features).map(([title, text]) => `<h3>${title}</h3><p>${text}</p>`);
  const rows = Object.entries(device.specifications).map(
    ([name, value]) => `<tr><th>${name}</th><td>${value}</td></tr>`,
  );
  // The lists are joined with nothing between them, as an array put straight into the text would
  // bring its commas along.
  return `<p><strong>${device.lead}</strong></p>${features.join('')}<h2>Specifications</h2><table>${rows.join('')}</table>`;
}
