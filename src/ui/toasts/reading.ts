import { Children, isValidElement, type PropsWithChildren, type ReactNode } from 'react';

/** What a message says, however it looks. */
export const wordsOf = (message: ReactNode): string =>
  Children.toArray(message)
    .map((part) => (isValidElement<PropsWithChildren>(part) ? wordsOf(part.props.children) : part))
    .join('');

const MS_PER_CHARACTER = 60;
const LONGEST_MS = 8000;

/** How long people take to read a text, in milliseconds. */
export const readingTimeOf = (text: string) => Math.min(LONGEST_MS, text.length * MS_PER_CHARACTER);
