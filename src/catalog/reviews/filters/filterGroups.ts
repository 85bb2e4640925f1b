/** What the customer wants to see, as the labels chosen in each group. */
export type Selection = { ratings: string[]; readerTypes: string[]; spoilers: string[] };

export const noSelection: Selection = { ratings: [], readerTypes: [], spoilers: [] };

export type FilterGroup = {
  key: keyof Selection;
  title: string;
  /** Stands in the filter bar while nothing is chosen. */
  chip: string;
  choices: readonly string[];
};

const RATINGS = ['1 star ', '2 stars', '3 stars', '4 stars', '5 stars'];

export const filterGroups = (readerTypes: readonly string[]): FilterGroup[] => [
  { key: 'ratings', title: 'Rating', chip: 'Rating', choices: RATINGS },
  { key: 'readerTypes', title: 'Reader Type', chip: 'Reader Type', choices: [...new Set(readerTypes)] },
  { key: 'spoilers', title: 'Contains Spoiler', chip: 'Contains Spoilers', choices: ['Yes', 'No'] },
];

/** The selection with a label added at the end of its group, or removed. */
export const toggled = (selection: Selection, key: keyof Selection, label: string): Selection => ({
  ...selection,
  [key]: selection[key].includes(label)
    ? selection[key].filter((chosen) => chosen !== label)
    : [...selection[key], label],
});
