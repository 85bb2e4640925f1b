import { type Lettering, letter } from '../lettering';

/** What stands on a front cover. */
export type Front = { title: string; by: string };

/** Draws a front cover onto 600 × 900. */
export type Cover = (front: Front) => string;

export const WIDTH = 600;
export const HEIGHT = 900;

type Words = Partial<Lettering> & Pick<Lettering, 'face' | 'color' | 'y' | 'size'>;

/** A text in the middle of the cover. */
export const words = (text: string, lettering: Words) => letter(text, { x: WIDTH / 2, width: 490, ...lettering });

export const capitals = (text: string, lettering: Words) => words(text.toUpperCase(), lettering);
