/** The list with one of its entries in front. The others keep their order. */
export const putFirst = <Entry>(list: Entry[], first: Entry | undefined) =>
  first === undefined ? list : [first, ...list.filter((entry) => entry !== first)];
