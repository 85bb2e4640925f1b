import { pictureAddress, productPage } from '../catalogue/addresses';
import type { Product } from '../catalogue/product';

const namesOf = ({ work }: Product) => Object.values(work.credits).flat().join(', ');

const dollars = (amount: number) => `$${amount.toFixed(2)}`;

const bookTile = (product: Product) => `<li><a href="${productPage(product.work, product.ean)}">
<img src="${pictureAddress(product.ean)}" alt="">
<strong>${product.work.title}</strong>
<span>${namesOf(product)}</span>
</a></li>`;

/** A heading with covers under it. */
export const shelfContent = (heading: string, books: Product[]) => `<h1>${heading}</h1>
${books.length > 0 ? `<ul class="books">${books.map(bookTile).join('\n')}</ul>` : '<p>Nothing of that kind is on our shelves today.</p>'}`;

export function productContent(product: Product) {
  const { ean, work, format, salePrice, listPrice } = product;
  return `<article class="product">
<img src="${pictureAddress(ean)}" alt="">
<div>
<h1>${work.title}</h1>
<p class="lead">${namesOf(product)}</p>
<p class="price">${dollars(salePrice)} ${salePrice < listPrice ? `<s>${dollars(listPrice)}</s>` : ''}</p>
<p>${format}</p>
</div>
</article>
${work.overview}`;
}
