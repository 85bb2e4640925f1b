/*
 * Gives null for every view, so callers have to manage without a picture.
 */
import type { Picture } from './screenCapture';

export type { Picture };

export const captureView = async (): Promise<Picture | null> => null;
