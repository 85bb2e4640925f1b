import { config } from '#/core/config/config';
import { withHttps } from '#/core/links/https';

// The picture host has each product picture in three sizes; the best fills a screen.
export const thumbImageSuffix = '_s192x300.jpg';
export const normalImageSuffix = '_s550x406.jpg';
export const bestImageSuffix = '_s1200x630.jpg';

const suffixes = { thumb: thumbImageSuffix, normal: normalImageSuffix, best: bestImageSuffix };
export type ImageQuality = keyof typeof suffixes;

const { prodImageUrl } = config.api.atgGateway;
const [pictureSite = '', pictureHost = ''] = /^https?:\/\/([^/]+)/.exec(prodImageUrl) ?? [];

/** What the picture host shows for a product without a picture. The double ending is right. */
export const noImageUrl = `${pictureSite}/mimages/0000000000000_s550x406.jpg.jpg`;

/** Products are passed around as a record or as the bare number that names them. */
type Numbered = { ean?: string };

export const asEan = (bookOrEan?: Numbered | string | null) =>
  typeof bookOrEan === 'object' ? bookOrEan?.ean : bookOrEan;

export const asBookModel = <Book extends Numbered>(bookOrEan?: Book | string | null) =>
  typeof bookOrEan === 'object' ? (bookOrEan ?? undefined) : undefined;

/** The address of a product's picture. Without a sound number it is that of the "no image" picture. */
export function makeBookImageURL(bookOrEan?: Numbered | string | null, quality: ImageQuality = 'normal') {
  const ean = String(asEan(bookOrEan) ?? '').trim();
  return /^\d+$/.test(ean) ? pictureOf(ean) + (suffixes[quality] ?? thumbImageSuffix) : noImageUrl;
}

const pictureOf = (ean: string) => prodImageUrl.replace('<ean>', () => ean);

/** The address of a product's cover: the one that a backend gives, unless that is the "no image" picture. */
export const coverAddress = (bookOrEan?: Numbered | string | null, imageUrl?: string | null, quality?: ImageQuality) =>
  imageUrl && !imageUrl.includes(NO_IMAGE) ? normalizeImageUrl(imageUrl) : makeBookImageURL(bookOrEan, quality);

/** Part of every address that leads to the picture host's "no image" picture. */
const NO_IMAGE = '0000000000000_';

/** What a backend gives for a picture, an address of the picture host in any shape or a bare number, as an address. */
export function normalizeImageUrl(addressOrEan: string) {
  const [, path] = addressOrEan.split(`${pictureHost}/`);
  return path === undefined ? pictureOf(addressOrEan) : `${pictureSite}/${path}`;
}

/** An address that comes without its scheme, as in "//pictures.example/a.png". */
export const withScheme = (address: string) => withHttps(`http:${address}`);
