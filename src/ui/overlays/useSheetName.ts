import type { RefObject } from 'react';
import type { View } from 'react-native';

/** A phone's screen reader begins a sheet with its heading. */
export function useSheetName(_content: RefObject<View | null>, _name?: string) {}
