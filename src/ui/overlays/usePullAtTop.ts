import type { RefObject } from 'react';

/** On phones the sheet's gesture and the scrolling of its body share the finger. */
export const usePullAtTop = (_body: RefObject<unknown>) => {};
