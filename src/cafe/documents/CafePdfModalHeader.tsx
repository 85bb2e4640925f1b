import { goBack } from '#/navigation/service';
import { leaveSheet, SheetBar } from './SheetBar';

/** Over a document that was opened from a sheet of the café. */
export const CafePdfModalHeader = () => (
  <SheetBar back={{ label: 'Back', screenReaderLabel: 'back', onPress: goBack }} onClose={leaveSheet} />
);
