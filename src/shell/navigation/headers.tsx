import type { NativeStackHeaderProps, NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { StackHeaderProps, StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentProps } from 'react';
import { useCustomer } from '#/customer/customer';
import { Header } from '#/navigation/header/Header';
import { Params, type RouteParams, Routes } from '#/navigation/routes';
import { goBack, navigate, popToTop } from '#/navigation/service';
import { PdpShare } from '#/product/sections/header/PdpShare';
import { EventMenu } from '#/stores/events/EventMenu';
import { nav } from '#/ui/assets/nav';
import { Icon } from '#/ui/Icon';

type StackProps = NativeStackHeaderProps | StackHeaderProps;

/** Header options that both kinds of stack take. */
export type HeaderOptions = Pick<NativeStackNavigationOptions & StackNavigationOptions, 'headerShown' | 'title'> & {
  header?: (props: StackProps) => React.ReactNode;
};

type ParamName = { [Name in keyof RouteParams]: keyof RouteParams[Name] }[keyof RouteParams];

/** What the screen beneath the header was opened with, whichever it is. */
type AnyParams = Partial<Record<ParamName, unknown>>;

const paramsOf = ({ route }: Pick<StackProps, 'route'>): AnyParams => route.params ?? {};

/** A label for the back button, or the rule that finds it in the route's parameters. An empty one shows the arrow alone. */
type BackLabel = string | ((params: AnyParams) => string);

/** The kit's header. Without a label it names the screen beneath. */
export function backHeader(label?: BackLabel, extras?: Partial<ComponentProps<typeof Header>>): HeaderOptions {
  return {
    header: (props) => (
      <Header headerProps={props} title={typeof label === 'function' ? label(paramsOf(props)) : label} {...extras} />
    ),
  };
}

export const fromParams = (name: ParamName) => (params: AnyParams) => String(params[name] ?? '');

/** Guests reach these screens from "App Details", customers from the screen named here. */
export const bySignIn = (label: string) => () => {
  const { atgProfile, isReturning } = useCustomer.getState();
  return atgProfile || isReturning ? label : 'App Details';
};

export const productNameHeader = backHeader(fromParams('productName'));

/** The product page opens with a title of its own; browse results take the customer back in their own way. */
export const productHeader = ({ route }: { route: StackProps['route'] }): HeaderOptions => {
  const params = { ...route.params } as RouteParams[typeof Routes.PDP__MAIN];
  const { title, onPressBack, reviews } = params;
  return {
    title: title ?? 'Default Title',
    ...backHeader(title ?? '', {
      onPressBack: typeof onPressBack === 'function' ? onPressBack : goBack,
      ctaComponent: <PdpShare product={params} reviews={reviews} />,
    }),
  };
};

/** A begun question isn't left without a word. */
export const askHeader = ({ route }: { route: StackProps['route'] }): HeaderOptions => {
  const { handleOpenModal } = { ...route.params } as RouteParams[typeof Routes.COMMUNITY__ASK];
  return { title: 'Questions', ...backHeader(undefined, { onPressBack: handleOpenModal }) };
};

export const answerHeader = ({ route }: { route: StackProps['route'] }): HeaderOptions => {
  const { title } = { ...route.params } as RouteParams[typeof Routes.COMMUNITY__ANSWER];
  return { title: title ?? 'Recommend a book', ...backHeader() };
};

export const categoryHeader: HeaderOptions = {
  title: 'Categories',
  ...backHeader(undefined, { ctaComponent: <Icon size={32} source={nav.topBar.dots} /> }),
};

export const eventHeader = ({ route }: { route: StackProps['route'] }): HeaderOptions => {
  const { event_id: eventId = '' } = { ...route.params } as Partial<RouteParams[typeof Routes.MY_QF__EVENT_DETAILS]>;
  return backHeader(undefined, { ctaComponent: <EventMenu accessibilityLabel="three dots" eventId={eventId} /> });
};

export const signInHeader: HeaderOptions = {
  header: (props) => (
    <Header headerProps={props} title="" showLogo isLoginSignup onPressBack={() => leaveSignIn(paramsOf(props))} />
  ),
};

function leaveSignIn(params: AnyParams) {
  if (params.isCheckingoutCart) {
    popToTop();
    navigate(Routes.CART__CHECKOUT);
  } else if (params[Params.ONBOARDING_APP_TRACKING]) navigate(Routes.ONBOARDING__WELCOME);
  else goBack();
}

/** For screens without a header of their own: the way back, or the title on a stack's first screen. */
export const plainHeader: HeaderOptions = {
  header: (props) => (
    <Header headerProps={props} {...(!props.back && { hideBackButton: true, title: props.options.title })} />
  ),
};

/** For the stacks of cards: in a browser a long page scrolls inside its card, like on a phone. */
export const cardOptions: StackNavigationOptions = { ...plainHeader, cardStyle: { flex: 1 } };
