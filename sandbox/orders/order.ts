import { randomInt } from 'node:crypto';

export type Line = { id: string; ean: string; quantity: number };

/** What somebody is about to buy. */
export type Order = { id: string; lines: Line[] };

export const newOrder = (): Order => ({ id: `o${randomInt(1e9, 1e10 - 1)}`, lines: [] });
