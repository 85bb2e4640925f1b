/*
 * Chooses what `SheetBar` shows from the route, the cart and the screen beneath. A checkout with
 * items gets a way back to the order options, a first screen gets a heading, and other screens get
 * a way back named by their title or by the screen beneath.
 */
import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { getBackButtontitle, screenBeneath } from '#/navigation/header/backTitle';
import { Routes } from '#/navigation/routes';
import { goBack, popToTop } from '#/navigation/service';
import { cafeCartSelector } from '../selectors';
import { useCafe } from '../useCafe';
import { leaveSheet, SheetBar } from './SheetBar';

/** Over the screens on which customers order from the café. @public */
export function CafeModalHeader(props: NativeStackHeaderProps) {
  // Reduced to a boolean, so the header renders again only when the cart becomes empty or stops
  // being so.
  const hasItems = useCafe((cafe) => Boolean(cafeCartSelector(cafe)?.items.length));
  const beneath = screenBeneath(props);
  const { route, options } = props;
  const backTitle = getBackButtontitle(beneath);
  // `headerTitle` may also be a function that renders something, which can't serve as text.
  const heading = typeof options.headerTitle === 'string' ? options.headerTitle : options.title;

  // Stands before the check for `beneath`, so this case doesn't depend on it.
  if (route.name === Routes.CAFE__CHECKOUT && hasItems) return bar('Order Options', 'Order Options');
  if (!beneath) return <SheetBar heading={heading} onClose={popToTop} />;
  return bar(options.title ?? backTitle, backTitle);
}

const bar = (label: string, whereTo: string) => (
  <SheetBar back={{ label, screenReaderLabel: `back to ${whereTo}`, onPress: goBack }} onClose={leaveSheet} />
);
