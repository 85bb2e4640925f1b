import { drawing, type Pictures, placed } from '../picture';
import { bookField, nightField } from './fields';
import { readingNook } from './readingNook';
import { storeFront } from './storeFront';

/**
 * The pictures behind the welcome screen, whose size is in pixels, are drawn on 960 x 1440 and cover the window, so a phone shows their middle two
 * thirds. The logo and a title lie on the upper quarter, the buttons on the lower one: both stay pale and calm.
 */
const background = (scene: string) => drawing(1440, 2160, placed(scene, 0, 0, { scale: 1.5 }));

export const backgrounds: Pictures = {
  'loginScreen/shopping.jpg': background(bookField),
  'loginScreen/cafe.jpg': background(storeFront),
  'loginScreen/member.jpg': background(readingNook),
  'graphics/forceUpgradeScreen.png': drawing(360, 960, placed(nightField, 0, 0, { scale: 0.375 })),
};
