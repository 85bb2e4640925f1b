import { createContext, type RefObject } from 'react';
import type { ScrollView } from 'react-native';

/** The scrolling view around a piece of content. */
export const ScrollArea = createContext<RefObject<ScrollView | null> | null>(null);
