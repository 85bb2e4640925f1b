import { useContext, useEffect } from 'react';
import { SheetBody } from './sheetDrag';

/** For a page within a sheet: it begins at its upper end, wherever the customer has left the one before. */
export function useSheetTop() {
  const body = useContext(SheetBody);
  useEffect(() => body?.bodyRef.current?.scrollTo({ y: 0, animated: false }), [body?.bodyRef]);
}
