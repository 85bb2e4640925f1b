export const pause = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

/** A wait of random length between two numbers of seconds, so that not everybody comes at once. */
export const randomDelay = (min: number, max: number) => pause(1000 * (min + Math.random() * (max - min)));
