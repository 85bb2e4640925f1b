type SaveForLaterProps = {
  /** The section stands on its own, below the empty cart. */
  hideTopBorder?: boolean;
};

/** What the customer has set aside. */
export const SaveForLater = (_props: SaveForLaterProps) => null;
