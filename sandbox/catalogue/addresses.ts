import { ports } from '../ports';
import type { Work } from './product';

/** A text as somebody types it in a hurry: without capitals, accents and apostrophes. */
export const plain = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f’']/g, '')
    .toLowerCase();

const slug = (text: string) =>
  plain(text)
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '');

/** The web store ends the path of each of its pages with a code of letters and digits. */
export const code = (name: string) =>
  [...name].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 2_000_000_000, 7).toString(36);

const browsePage = (area: string) => (name: string) => `/b/${area}/${slug(name)}/_/N-${code(name)}`;

/** Pages of the web store, as paths on its site. */
export const subjectPage = browsePage('books');
export const seriesPage = browsePage('series');
export const collectionPage = browsePage('collection');
export const authorPage = browsePage('contributor');

/** Somebody without a page of their own leads to a search for the name. */
export const nameSearch = (name: string, key: string) =>
  `/s/%22${encodeURIComponent(name).replaceAll('%20', '+')}%22?Ntk=${key}&Ns=P_Sales_Rank&Ntx=mode+matchall`;

export const productPage = ({ id, title }: Work, ean: string) => `/w/${slug(title)}/${id}?ean=${ean}`;

const pictureHost = `http://localhost:${ports.pictures}`;

/** One of a product's pictures: the front is number 1. */
export const pictureAddress = (ean: string, number = 1) =>
  `${pictureHost}/pimages/${ean}${number > 1 ? `_p${number}` : ''}_s550x406.jpg`;

export const portraitAddress = (name: string) => `${pictureHost}/people/${slug(name)}.jpg`;

export const promotionAddress = (name: string) => `${pictureHost}/promotions/${name}.jpg`;

export const contentAddress = (path: string) => `http://localhost:${ports.content}/content/ccr/h/${path}.use.html`;
