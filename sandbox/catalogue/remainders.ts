import type { Product } from './product';

const COUNT = 5000;

/** A number as a scanner accepts it: its last digit follows from the others. */
function numberOf(position: number) {
  const digits = `29${String(position).padStart(10, '0')}`;
  const sum = [...digits].reduce((total, digit, index) => total + Number(digit) * (index % 2 ? 3 : 1), 0);
  return digits + ((10 - (sum % 10)) % 10);
}

/** A warehouse full of numbered copies of the given titles: a list longer than anybody's patience. */
export const remaindersOf = (titles: Product[]): Product[] =>
  titles.length === 0
    ? []
    : Array.from({ length: COUNT }, (_, index) => {
        const title = titles[index % titles.length] as Product;
        const { ean, work, salePrice } = title;
        return {
          ...title,
          ean: numberOf(index + 1),
          copyOf: ean,
          work: { ...work, title: `${work.title}, copy ${index + 1}` },
          salePrice: Number((salePrice / 2).toFixed(2)),
          salesRank: 500_000 + index,
        };
      });
