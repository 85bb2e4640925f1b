import { addressOf } from '../native/internet';
import { isField, isPassedOver, isScroller, isShown, isText, isWindow } from '../native/screen/kinds';
import { SCREEN } from '../native/screen/layout';
import { runsOf } from '../native/screen/text';
import { allViews, type Props, placeOf, type View } from '../native/screen/views';
import { boxStyle, colorOf, styleText } from './style';
import { svgOf } from './svg';

/** All that the phone shows, as a page for a browser. What opens in a window of its own lies over the rest. */
export function drawScreen() {
  const layers = allViews().filter((view) => !view.parent || (isWindow(view) && isShown(view)));
  const drawn = layers.map((view) => (isWindow(view) ? `<div class="window">${insideOf(view)}</div>` : draw(view)));
  return `<main style="${styleText(SCREEN)}">${drawn.join('')}</main>`;
}

const insideOf = ({ children }: View) => children.map(draw).join('');

function draw(view: View): string {
  const place = placeOf(view);
  if (!place || !isShown(view) || isWindow(view) || isBeside(view)) return '';
  const scrolls = isScroller(view) ? ' class="scrolls"' : '';
  return `<div${scrolls} style="${boxStyle(view.props, place)}">${contentOf(view)}</div>`;
}

/** Where several pages stand side by side, the screen shows one. */
const isBeside = ({ parent, children }: View) => parent?.name === 'RNCViewPager' && children.some(isPassedOver);

function contentOf(view: View) {
  const { name, props } = view;
  if (isText(view)) return textIn(view);
  if (isField(view)) return fieldWith(view);
  if (name.startsWith('RNSVGSvgView')) return svgOf(view);
  if (/Image/.test(name)) return pictureOf(props);
  if (/Lottie|Maps|WebView|Camera/.test(name)) return `<div class="native">${name}</div>`;
  // A place counts from the outer edge of a border, in a browser from the inner one.
  const [left, top] = ['Left', 'Top'].map((side) => -Number(props[`border${side}Width`] ?? props.borderWidth ?? 0));
  return `<div style="${styleText({ left, top })}">${insideOf(view)}</div>`;
}

function fieldWith(view: View) {
  const lines = view.props.multiline ? ' class="lines"' : '';
  return `<label${lines} style="${roomAround(view.props)}">${words(view)}</label>`;
}

function textIn(view: View) {
  const { numberOfLines, textAlign } = view.props;
  const lines = numberOfLines ? `;display:-webkit-box;-webkit-line-clamp:${numberOfLines}` : '';
  return `<p style="${roomAround(view.props)};${styleText({ textAlign })}${lines}">${words(view)}</p>`;
}

const words = (view: View) =>
  runsOf(view)
    .map(({ text, fontFamily = 'Lato-Regular', fontSize, lineHeight = 'normal', letterSpacing, ...look }) => {
      const isPlaceholder = isField(view) && !view.props.text;
      const color = colorOf((isPlaceholder && view.props.placeholderTextColor) || look.color) ?? '#000';
      const style = {
        fontFamily,
        fontSize,
        lineHeight,
        letterSpacing,
        color,
        textDecorationLine: look.textDecorationLine,
      };
      const seen = view.props.secureTextEntry && !isPlaceholder ? '•'.repeat(text.length) : text;
      return `<span style="${styleText(style)}">${seen.replace(/[&<>]/g, (letter) => `&#${letter.charCodeAt(0)};`)}</span>`;
    })
    .join('');

/** By the same names as React Native, from the widest to the narrowest. */
function roomAround(props: Props) {
  const [top, right, bottom, left] = ['Top', 'Right', 'Bottom', 'Left'].map((side) => {
    const both = /Top|Bottom/.test(side) ? props.paddingVertical : props.paddingHorizontal;
    return props[`padding${side}`] ?? both ?? props.padding;
  });
  return styleText({ paddingTop: top, paddingRight: right, paddingBottom: bottom, paddingLeft: left });
}

const FITS: Record<string, string> = { stretch: 'fill', center: 'none' };

function pictureOf({ source, resizeMode, contentFit, tintColor }: Props) {
  const uri = ([source].flat()[0] as { uri?: string } | undefined)?.uri;
  if (!uri) return '';
  const address = addressOf(uri) ?? uri;
  const fit = String(contentFit ?? resizeMode ?? 'cover');
  const color = colorOf(tintColor);
  if (color) return `<div class="tinted" style="background:${color};mask-image:url('${address}')"></div>`;
  return `<img src="${address}" alt="" style="object-fit:${FITS[fit] ?? fit}">`;
}
