/*
 * Merges the imported picture tables into one record by file path; where two tables hold the same
 * path, the one spread later replaces the earlier drawing.
 */
import { badges } from './cards/badges';
import { memberCards } from './cards/memberCards';
import { emptyStates } from './emptyStates/emptyStates';
import { icons } from './icons/icons';
import { memberIcons } from './icons/memberIcons';
import { navigation } from './icons/navigation';
import type { Pictures } from './picture';
import { backgrounds } from './welcome/backgrounds';

export const pictures: Pictures = {
  ...icons,
  ...navigation,
  ...memberIcons,
  ...badges,
  ...emptyStates,
  ...memberCards,
  ...backgrounds,
};
