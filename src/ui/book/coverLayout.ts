/** The largest height and width of covers. */
const sizes = {
  extraLarge: [240, 168],
  large: [212, 140],
  medium: [132, 132],
  'medium-small': [100, 68],
  thumb: [160, 112],
  home_thumb: [160, 112],
  gift_cart: [54, 74],
  small: [77, 54],
} as const;

export type CoverSize = keyof typeof sizes;

export type CoverFrame = {
  size?: CoverSize;
  /** A box of the caller's own; both are needed. */
  maxHeight?: number;
  maxWidth?: number;
  /** The narrow form of a medium cover, for ranked lists. */
  isTopXModule?: boolean;
  resizeMode?: 'contain' | 'cover' | 'stretch' | 'center';
};

const WIDEST_MEDIUM = 170;
const RANKED_WIDTH = 110;
const FITTED_MEDIUM_WIDTH = 84;

/**
 * The box of a cover, and the share of it that the picture takes. `aspect` is the picture's width divided by its
 * height, or 0 while it is unknown.
 */
export function coverLayout(frame: CoverFrame, aspect: number) {
  const { size = 'small', maxHeight, maxWidth, isTopXModule, resizeMode } = frame;
  const [height, width] = maxHeight && maxWidth ? [maxHeight, maxWidth] : (sizes[size] ?? sizes.small);
  const isMedium = size === 'medium';

  // A medium cover is as wide as its picture asks for.
  const widthForPicture = isMedium && !isTopXModule ? Math.min(width * aspect, WIDEST_MEDIUM) : undefined;
  const fixedWidth = isTopXModule ? RANKED_WIDTH : width;
  const fittedWidth = aspect > 1 && resizeMode !== 'contain' ? width : FITTED_MEDIUM_WIDTH;
  const looseWidth = isMedium && resizeMode ? fittedWidth : widthForPicture || fixedWidth;

  const boxAspect = (widthForPicture ?? fixedWidth) / height;
  const widthShare = aspect && !resizeMode ? Math.min(1, aspect / boxAspect) : 1;
  const heightShare = aspect ? Math.min(1, boxAspect / aspect) : 1;
  // These boxes shrink to their picture instead.
  const isShrinking = size === 'thumb' || size === 'home_thumb';

  return {
    height: isShrinking ? Math.floor(height * heightShare) : height,
    width,
    /** The width where no press area keeps the box as it is. */
    looseWidth,
    pictureHeight: percent(isShrinking ? 1 : heightShare),
    pictureWidth: percent(widthShare),
  };
}

const percent = (share: number) => `${share * 100}%` as const;
