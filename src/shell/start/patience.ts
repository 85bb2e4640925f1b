import { PATIENCE_MS, pause } from '#/core/pause';

let isOver: Promise<void> | undefined;

/** Settles when a start, which begins with the first call, has tried the customer's patience: all its steps together. */
export const outOfPatience = () => (isOver ??= pause(PATIENCE_MS));
