/** A choice that shows as a pill. */
export type Chip = {
  /** Handed back when the chip is chosen: whatever leads to the list that it stands for. */
  id: string;
  name: string;
  /** A filter in force, or the order that the list has. */
  selected?: boolean;
  dropdownIcon?: boolean;
  /** Runs in place of handing the chip back. */
  onPressOverride?: () => void;
};

export type ChipGroup = { name?: string; chips?: Chip[] };

type Choice = { name: string; term: string; selected?: boolean };

export const chipsOf = (choices: readonly Choice[], selected?: boolean): Chip[] =>
  choices.map((choice) => ({ id: choice.term, name: choice.name, selected: selected ?? choice.selected }));
