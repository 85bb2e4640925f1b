import type { RefObject } from 'react';
import type { ViewInstance } from 'react-native';

/** A phone's screen reader begins a sheet with its heading. */
export function useSheetName(_content: RefObject<ViewInstance | null>, _name?: string) {}
