import { createContext, type RefObject } from 'react';
import type { ScrollViewInstance } from 'react-native';

/** The scrolling view around a piece of content. */
export const ScrollArea = createContext<RefObject<ScrollViewInstance | null> | null>(null);
