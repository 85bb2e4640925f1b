import { type ComponentType, Fragment, type ReactNode } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '#/core/store/rootState';

const STRINGS: Record<string, Record<string, string>> = {
  en: {
    myQf: 'My Q&F',
    myLibrary: 'My Library',
    home: 'Home',
    community: 'Community',
    myProfile: 'My Profile',
    settings: 'Settings',
    interestTitle: 'Your Interests',
    interestHero: 'Choose at least three genres',
    'common.continue': 'continue',
    'common.login': 'login',
    'common.next': 'next',
    'welcome.title': 'Quillfield',
    'welcome.description':
      'Bacon ipsum dolor amet cow jowl salami ball tip, beef t-bone chuck meatball short loin. Filet mignon chuck fatback biltong',
    'welcome.cta': "LET'S START",
    'welcome.alreadyHaveAccount': 'I already have an account',
  },
};

export const getLanguageSelector = (_state?: RootState) => 'en';

type Values = Record<string, ReactNode>;

export const getRawString = (language: string, key: string) => STRINGS[language]?.[key];

/** "%{name}" becomes the value of that name, or the bare name where the value is empty or 0. */
export const interpolate = (template?: string, values?: Values) =>
  values ? template?.replace(/%\{(\w+)\}/g, (_, name) => String(values[name] || name)) : template;

/** "#{name,singular,plural}" becomes the singular word when the value under "#name" is the number 1. */
export const pluralize = (template?: string, values?: Values) =>
  values
    ? template?.replace(/#\{(\w+),(\w+),(\w+)\}/g, (_, name, one, many) => (values[`#${name}`] === 1 ? one : many))
    : template;

/** ":name:" becomes the value under ":name", which may be an icon; "::" becomes a colon. */
export function inject(template?: string, values?: Values): ReactNode {
  const pieces = template?.split(':') ?? [];
  if (!values || pieces.length < 3 || pieces.length % 2 === 0) return template;

  const filled = (name: string) => (`:${name}` in values ? values[`:${name}`] : `:${name}:`);
  return pieces.map((piece, position) => {
    const isText = position % 2 === 0;
    // biome-ignore lint/suspicious/noArrayIndexKey: the pieces never change places
    return <Fragment key={position}>{isText ? piece : piece ? filled(piece) : ':'}</Fragment>;
  });
}

export const getString = (key: string, values: Values = {}, language = 'en') =>
  inject(pluralize(interpolate(getRawString(language, key), values), values), values);

type WithGetString = { getString: (key: string, values?: Values) => ReactNode };

/** Gives a component the texts of the customer's language. @public */
export function stringBuilder<Props extends object>(Wrapped: ComponentType<Props & WithGetString>) {
  function StringBuilderHoc({ language: _, ...props }: Props & { language?: string }) {
    const language = useSelector(getLanguageSelector);
    return <Wrapped {...(props as Props)} getString={(key, values) => getString(key, values, language)} />;
  }
  return Object.assign(StringBuilderHoc, Wrapped);
}
