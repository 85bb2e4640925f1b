export type PDPEventNotesProps = {
  /** Markup. */
  notes: string;
};

export function PDPEventNotes(_: PDPEventNotesProps) {
  return null;
}
