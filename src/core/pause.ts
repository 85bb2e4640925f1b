export const pause = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

/** How long a customer waits for the services on the way into the app. Then they go on, and the services catch up. */
export const PATIENCE_MS = 3000;
