import type { PropsWithChildren } from 'react';

export type InertProps = PropsWithChildren<{ isInert: boolean }>;

/** Content that may be out of sight. On a phone nobody gets there by a key. */
export const Inert = ({ children }: InertProps) => children;
