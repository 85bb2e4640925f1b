import { icons } from './icons';
import type { Pictures } from './picture';

export const pictures: Pictures = { ...icons };
