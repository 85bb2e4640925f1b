/** A drawing without its frame: shapes on a surface of a known size. */
export type Drawing = { width: number; height: number; shapes: string };

export const document = ({ width, height, shapes }: Drawing) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${shapes}</svg>`;
