import { badges } from './badges';
import { emptyStates } from './emptyStates';
import { icons } from './icons';
import { memberCards } from './memberCards';
import { memberIcons } from './memberIcons';
import { navigation } from './navigation';
import type { Pictures } from './picture';
import { welcome } from './welcome';

export const pictures: Pictures = {
  ...icons,
  ...navigation,
  ...memberIcons,
  ...badges,
  ...emptyStates,
  ...memberCards,
  ...welcome,
};
