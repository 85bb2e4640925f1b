import { density, isIos } from '../phone';
import { placeOf, tellView, type View } from './views';

type Size = { width: number; height: number };
export type Source = Partial<Size> & { uri?: string; scale?: number };

const sourceOf = ({ props }: View) => [props.source as Source | Source[] | undefined].flat()[0] ?? {};

/**
 * What an `expo-image` loads, if the view is one. Android loads it anew whenever the view has another size
 * (`ExpoImageViewWrapper.kt`).
 */
export function loadingOf(view: View) {
  if (!/ExpoImage$/.test(view.name)) return;
  const { uri } = sourceOf(view);
  const { width, height } = pixelsOf(view);
  if (isIos) return uri;
  return width > 0 && height > 0 ? `${uri} ${width} × ${height}` : undefined;
}

/** And it tells the size of the picture reduced to that view, where an iPhone tells the picture's own. */
export function showPicture(view: View) {
  const own = sizeOf(sourceOf(view));
  const size = isIos ? own : reduce(own, pixelsOf(view), view.props.contentFit);
  tellView(view, 'onLoad', { source: size, cacheType: 'none' });
}

function pixelsOf(view: View): Size {
  const { width = 0, height = 0 } = placeOf(view) ?? {};
  return { width: Math.round(width * density), height: Math.round(height * density) };
}

/** Nobody draws them here: covers are as high as their address says, and two thirds as wide, the editors' pictures wide. */
export function sizeOf({ uri = '', width = 550, height = 406, scale = 1 }: Source): Size {
  const high = Number(uri.match(/_s\d+x(\d+)/)?.[1]);
  return high ? { width: Math.round((high * 2) / 3), height: high } : { width: width * scale, height: height * scale };
}

/** First by a power of two, then by the rest (`ContentFitDownsampleStrategy`, and Glide around it). */
function reduce(own: Size, view: Size, fit: unknown): Size {
  const scaleOf = ({ width, height }: Size) => {
    const scales = [view.width / width, view.height / height];
    return Math.min(1, fit === 'contain' ? Math.min(...scales) : Math.max(...scales));
  };
  const halvings = Math.floor(Math.log2(1 / scaleOf(own)));
  const near = { width: Math.floor(own.width / 2 ** halvings), height: Math.floor(own.height / 2 ** halvings) };
  const rest = scaleOf(near);
  return { width: Math.round(near.width * rest), height: Math.round(near.height * rest) };
}
