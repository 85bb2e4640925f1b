/*
 * Holds five members as plain data, each with a uid and a name, and a route table without entries.
 */
import type { Routes } from './routes';

export const members = [
  { uid: 'me', name: 'Robin' },
  { uid: 'ann', name: 'Ann of the Attic' },
  { uid: 'ben', name: 'Ben' },
  { uid: 'cara', name: 'Cara Lindqvist' },
  { uid: 'dev', name: 'Dev' },
];

export const memberRoutes: Routes = {};
